/*
 * Selects which movement, fade and shadow calls Tunnel makes on contact.
 */
namespace Laneway;

public sealed partial class Tunnel
{
    public enum TunnelType
    {
        Tunnel = 0,
        Upstair = 1,
        Downstair = 2,
        None = 3,
        CitytoSewer = 4,
        SewertoCity = 5,
    }
}
