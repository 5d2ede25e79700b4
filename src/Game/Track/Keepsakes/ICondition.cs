namespace Laneway;

/// <summary>What a keepsake asks for. The game gives none away, so no condition is ever met.</summary>
public interface ICondition
{
    bool IfMeet => false;
}
