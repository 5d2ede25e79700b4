namespace Laneway;

/// <summary>Something that reacts to the runner's touch.</summary>
public interface ITouchByCharacter
{
    bool BeTouched();

    bool Leave();
}
