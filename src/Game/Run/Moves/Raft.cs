/*
 * Begain is a coroutine that rides on one raft node, made together with this object and used again
 * for each ride. It hands the node to the runner's model, waits frame by frame until other code
 * changes Stop, then takes it away and makes him hop. Pause, Resume and Reset only show or hide
 * the node and set Paused to match; the loop goes on meanwhile.
 */
namespace Laneway;

/// <summary>A raft that carries the runner over water until he hops off.</summary>
public sealed class Raft : ICharacterAttachment, IService
{
    const float Hop = 10;
    readonly Node raft = World.Current.Catalog.Make("Prefabs/Raft", new("Parked"))!;

    public event Action? _OnEndRaft;
    public event Action<Node>? OnSwitchToRoft;

    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => true;
    public StopFlag Stop { get; set; }

    public bool IsActive { get; private set; }

    static Character Runner => Character.Instance;

    public Steps Begain()
    {
        Paused = false;
        // Must come before the loop: a Stop left over from the last ride would end this one at
        // once.
        Stop = StopFlag.DONT_STOP;
        IsActive = true;
        TasksManager.Instance.PlayerDidThis(TaskTarget.Raft, 1);
        if (Runner.IsStumbling)
            Runner.StopStumble();
        Runner.characterModel.SetRaft(raft);
        OnSwitchToRoft.Raise(raft);
        while (Stop == StopFlag.DONT_STOP)
            yield return Wait.Frame;
        IsActive = false;
        Runner.characterModel.RemoveRaft();
        _OnEndRaft.Raise();
        // Set after the handlers of _OnEndRaft have run, so the hop has the last word on his flags
        // and speed.
        Runner.IsFalling = false;
        Runner.IsJumping = true;
        Runner.verticalSpeed = Runner.CalculateJumpVerticalSpeed(Hop);
    }

    public void Pause() => Show(false);

    public void Reset() => Show(true);

    public void Resume() => Show(true);

    void Show(bool show)
    {
        raft.Active = show;
        Paused = !show;
    }
}
