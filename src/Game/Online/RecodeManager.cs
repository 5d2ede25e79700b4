namespace Laneway;

/// <summary>Gift codes. Only a server knows which are good.</summary>
public sealed class RecodeManager : IService
{
    public void SendRecode(string code) => UISliderInController.Instance.OnRecodeStatusPickedUp(false);
}
