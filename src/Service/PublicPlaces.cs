using System.Net;
using System.Net.Sockets;

namespace Service;

/// <summary>Connects only to the open internet: links that others have written must not lead into the player's own network.</summary>
static class PublicPlaces
{
    public static async ValueTask<Stream> Connect(SocketsHttpConnectionContext context, CancellationToken cancel)
    {
        // by the addresses themselves: any name can stand for any of them
        var addresses = await Dns.GetHostAddressesAsync(context.DnsEndPoint.Host, cancel).ConfigureAwait(false);
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(Array.FindAll(addresses, IsPublic), context.DnsEndPoint.Port, cancel).ConfigureAwait(false);
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    static bool IsPublic(IPAddress address) =>
        address.IsIPv4MappedToIPv6 ? IsPublic(address.MapToIPv4())
        : address.AddressFamily == AddressFamily.InterNetwork ? IsPublic(address.GetAddressBytes())
        : !IPAddress.IsLoopback(address)
            && !address.Equals(IPAddress.IPv6Any)
            && address is { IsIPv6LinkLocal: false, IsIPv6SiteLocal: false, IsIPv6UniqueLocal: false, IsIPv6Multicast: false };

    static bool IsPublic(byte[] address) =>
        address is not (
            [0 or 10 or 127 or >= 224, ..] or [100, >= 64 and < 128, ..] or [169, 254, ..] or [172, >= 16 and < 32, ..] or [192, 168, ..]);
}
