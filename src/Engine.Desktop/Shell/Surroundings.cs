using System.Diagnostics;
using System.Net.NetworkInformation;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Joins the game to the player's system: network, clipboard and browser.</summary>
static class Surroundings
{
    public static void Join(World world)
    {
        Device.Online = NetworkInterface.GetIsNetworkAvailable();
        NetworkChange.NetworkAvailabilityChanged += (_, network) => world.Post(() => Device.Online = network.IsAvailable);
        Device.Copied += SetClipboardText;
        Device.LinkOpened += static link => Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();
    }
}
