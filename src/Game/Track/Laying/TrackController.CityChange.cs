namespace Laneway;

partial class TrackController
{
    const string BlendColor = "_BlendColor";

    /// <summary>So far before a new stretch its music begins, and so long the light of an exit fades.</summary>
    const float Before = 360;

    /// <summary>Behind a portal the runner stands a little way into the new city.</summary>
    const float ArrivalDistance = 250;

    bool willChangeMainMusic;
    bool IsLerpDistort;
    bool isExitNear;
    float startLerpDistance;
    Renderer? curChangeCityRender;

    /// <summary>Goes on in the city that the last portal named. Gives the distance at which it begins.</summary>
    public float ChangeToNextCity()
    {
        foreach (var (_, track) in trackDict)
            if (track.City.order == nextTrackOrder)
                return ChangeCity(track);
        World.Log.Error(nextTrackOrder + " has not exit!!!");
        return trackPieceZ;
    }

    public float ChangeCity(Track track)
    {
        RandomizerHold.Initialize();
        currentTrack?.Restart(isChangeCity: true);
        FadeExit(currentTrack?.changeCity);
        SetCity(track);
        // behind the light of an exit nobody sees yet what comes
        if (!IsLerpDistort)
            SetSkyBg(1);
        if (nextTrackOrder == forceNextCityOrder)
        {
            PlayerInfo.Instance.forceNextCityOrder = 0;
            forceNextCityOrder = 0;
        }
        var start = trackPieceZ;
        lastCityZ = start;
        lastSubsceneZ = start;
        lastPortalZ = start;
        StopRoutines();
        LayFirstPiece(track.DefaultSubscene);
        track.ChangeBackgroundMusic();
        return start;
    }

    /// <summary>Puts the runner into the new city, unless he has come out of the mine on foot.</summary>
    public void SetCharacterPosition(float distance)
    {
        var character = Game.Instance.Character;
        character.z = Game.Instance.preCityType == MineCar.Instance.MineCityOrder ? distance : distance + ArrivalDistance;
        character.Node.Position = GetPosition(character.x, character.z);
        GameStats.Instance.SkipScore(character.z);
    }

    public void SetSkyBg(float rate) => InitAssets.Instance.SetDifferentSky(currentTrack!.City, rate);

    /// <summary>The music of a new stretch begins shortly before it.</summary>
    public void ChangeBackgroundMusic(float characterZ)
    {
        if (!willChangeMainMusic || characterZ < lastSubsceneZ - Before)
            return;
        willChangeMainMusic = false;
        currentTrack!.ChangeBackgroundMusic();
    }

    protected override void Step()
    {
        if (!IsLerpDistort || Game.Instance.Character.z < startLerpDistance)
            return;
        if (!isExitNear)
            SetSkyBg(0);
        isExitNear = true;
        var rate = Math.Min((Game.Instance.Character.z - startLerpDistance) / Before, 1);
        IsLerpDistort = rate < 1;
        SetBlend(1 - rate);
        InitAssets.Instance.ApplySkyFogRate(rate);
    }

    void SetStartCity()
    {
        willChangeMainMusic = false;
        if (StartTrack() is not { } track)
        {
            World.Log.Error(StartMissing);
            return;
        }
        SetCity(track);
        SetSkyBg(1);
        trackPieces.SetTrackPieces(track.DefaultSubscene);
        trackPieces.Initialize(0);
        track.ChangeBackgroundMusic();
    }

    Track? StartTrack()
    {
        if (CrazyRunner.Instance.InCrazyRunnerGame)
            return trackDict.GetValueOrDefault(
                TeamWorkData.InTeamWorkGame ? "TeamWork"
                : MarathonChallengeDatas.InMarathonGame ? "Marathon"
                : "CrazyRunner"
            );
        return GlobalInit.Found is { debug: true } trial
            ? trackDict.GetValueOrDefault(trial.cityScenename)
            : trackDict.Values.FirstOrDefault(static track => track.City.order == 0);
    }

    void SetCity(Track track)
    {
        currentTrack = track;
        World.Globals["_Distort"] = track.City.distort;
    }

    void ChangeSubscene(int order)
    {
        lastSubsceneZ = trackPieceZ;
        LayFirstPiece(currentTrack!.GetSubSceneByName(order));
        willChangeMainMusic = true;
    }

    /// <summary>A new stretch begins with a piece that may lie at the start.</summary>
    void LayFirstPiece(SubScene subScene)
    {
        trackPieces.SetTrackPieces(subScene);
        trackPieces.Initialize(0);
        if (Draw() is { } piece)
            LayTrackPiece(piece);
    }

    void FadeExit(Renderer? exit)
    {
        curChangeCityRender = exit;
        if (exit is null)
            return;
        IsLerpDistort = true;
        isExitNear = false;
        startLerpDistance = exit.Node.Position.Z - Before;
        exit.Node.Get<Particles>()?.Play();
        SetBlend(1);
    }

    void SetBlend(float alpha) => curChangeCityRender.OrNone()?.Materials[0][BlendColor] = new Vector4(1, 1, 1, alpha);
}
