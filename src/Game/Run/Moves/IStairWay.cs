namespace Laneway;

/// <summary>A way to move that leads through tunnels and over stairs.</summary>
public interface IStairWay
{
    void StartTunnel(float tunnelLength);

    void StartUpstair(float stairLength, float slopeOfTunnel);

    void StartDownstair(float stairLength, float slopeOfTunnel);

    void EndUpstair();

    void EndDownstair();
}
