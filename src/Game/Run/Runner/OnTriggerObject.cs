/*
 * Turns the engine's contact callbacks into delegates that another object can set; while one is
 * null, its contacts pass without effect.
 */
namespace Laneway;

/// <summary>Passes on what its collider touches.</summary>
public sealed class OnTriggerObject : Component
{
    public Action<Collider>? OnEnter;
    public Action<Collider>? OnExit;
    public Action<Collider>? OnStay;

    protected override void ContactBegan(Collider other) => OnEnter?.Invoke(other);

    protected override void ContactEnded(Collider other) => OnExit?.Invoke(other);

    protected override void ContactStays(Collider other) => OnStay?.Invoke(other);
}
