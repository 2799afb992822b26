export const tabSelector = {
    chat: 'Chat',
    gps: 'GPS',
    manual: 'Manual',
    map: 'Map',
    room: 'Room',
    scan: 'Scan',
};
