using System.Globalization;

namespace Laneway;

/// <summary>
/// Shows in the menu that there is a newer version of the game. Who has got it is given something the next time he plays.
/// </summary>
public sealed class Version : IFrontUiPosContoller
{
    const int Parts = 4;

    /// <summary>A remote value: the version that is published.</summary>
    const string Published = "data";

    bool isOffered;

    /// <summary>Once a start is enough.</summary>
    bool isChecked;

    static VantuSdk Sdk => VantuSdk.Instance;

    public override bool check() => true;

    public override bool getActive() => isOffered;

    protected override void TurnedOn()
    {
        if (!isChecked)
            StartRoutine(Check());
    }

    Steps Check()
    {
        yield return Wait.RealSeconds(3);
        if (GlobalInit.Found is { CheckNetwork: true })
            CheckUpdate();
    }

    public void CheckUpdate()
    {
        isChecked = true;
        var published = Sdk.GetRemoteConfigString(Published);
        var installed = Sdk.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_VERSION_NAME);
        if (published == "" || Read(published) is not { } there || Read(installed) is not { } here)
            return;
        var difference = there.AsSpan().SequenceCompareTo(here);
        NewUpdatePopup.ShowUpdate = difference > 0;
        if (difference > 0)
        {
            PlayerInfo.Instance.updateFromLastApp = true;
            isOffered = Sdk.GetRemoteConfigString(DesktopPlatform.StorePage) != "";
        }
        else if (difference == 0 && PlayerInfo.Instance.updateFromLastApp)
            UIScreenController.Instance.QueuePopup("NewUpdatePopup");
    }

    /// <summary>Null for what is no version; parts that are left out are 0.</summary>
    static int[]? Read(string version)
    {
        var parts = version.Split('.');
        var numbers = new int[Parts];
        if (parts.Length > Parts)
            return null;
        for (var i = 0; i < parts.Length; i++)
            if (!int.TryParse(parts[i], NumberStyles.None, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return numbers;
    }
}
