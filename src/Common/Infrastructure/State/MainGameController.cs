namespace Common.Infrastructure;

/// <summary>
/// The state that scenes hand to each other: where the player is, with which doll, and on the way to what. Apart from a few flags, it isn't
/// saved.
/// </summary>
public sealed class MainGameController : Component
{
    const string FirstGameActivation = "FirstGameActivation";
    const string IntroSkip = "IntroSkip";

    /// <summary>The key of the flag that the first lessons are over.</summary>
    public const string TutorialReceptionFinished = "TutorialReceptionFinished";

    public static MainGameController? Instance { get; private set; }

    /// <summary>The scene to which the transition scene leads, and the daily presents if they open on the way from the main menu.</summary>
    public Scenes nextScene { get; set; }

    public CabinetType currentLocation { get; set; } = CabinetType.NONE;

    /// <summary>The game at which the doll was put, in a room with several games.</summary>
    public CabinetType ChosenGame { get; set; } = CabinetType.NONE;

    public List<CurlerData> barberCurlersData { get; private set; } = [];

    /// <summary>The number of the nail that was touched last.</summary>
    public int nailId { get; set; }

    public int hairNewIndex { get; set; }
    public int hairOldIndex { get; set; }

    /// <summary>
    /// The camera's place on a floor while the player chooses furniture or looks at photos, so that all of them open where the player last
    /// looked.
    /// </summary>
    public float? FurnishedPlace { get; set; }

    /// <summary>Whether the doll arrives at the floor by elevator.</summary>
    public bool isFromElevator { get; set; }

    public bool barberSceneFinished { get; set; }

    /// <summary>Whether the served doll must not be replaced, because it rides the elevator.</summary>
    public bool setDollDataLocked { get; set; }

    public int barberIterationIndex { get; set; }

    /// <summary>The colour of the foam on the doll's hair.</summary>
    public Color FoamColor { get; set; } = Color.White;

    /// <summary>The number of the doll being served, as in the save file.</summary>
    public int currentDollSkin { get; set; }

    public string? currentDollSwimsuitSkin { get; set; }

    public int coinsInFirstLogin { get; set; } = 100;

    /// <summary>Whether the daily presents have opened by themselves in this run.</summary>
    public bool HasSeenPresents { get; set; }

    /// <summary>Keeps the first instance only; any other destroys itself.</summary>
    public void Initialize()
    {
        if (Instance != null && Instance != this) Node.Destroy();
        else Instance = this;
    }

    protected override void OnStart()
    {
        if (Instance != this || Preferences.HasKey(FirstGameActivation)) return;
        Languages.SetLanguage(Languages.Language.English);
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += coinsInFirstLogin;
        Preferences.SetInt(FirstGameActivation, coinsInFirstLogin);
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public void SetCurrentDollData(int skin, string? swimsuitSkin)
    {
        if (setDollDataLocked) return;
        currentDollSkin = skin;
        SetCurrentSwimsuitSkin(swimsuitSkin);
    }

    public int GetCurrentSkinIndex() => currentDollSkin;

    /// <summary>Sets the doll's swimsuit. An empty name is ignored.</summary>
    public void SetCurrentSwimsuitSkin(string? skin)
    {
        if (skin != "") currentDollSwimsuitSkin = skin;
    }

    public string? GetCurrentSwimsuitSkin() => currentDollSwimsuitSkin;

    public void SeCurlersData(List<CurlerData> curlers) => barberCurlersData = curlers;

    public List<CurlerData> GetCurlerData() => barberCurlersData;

    public void ClearCurlersData() => barberCurlersData.Clear();

    public bool IsLongHairs(int indexHair) => Hairstyles.Long.Contains(indexHair);

    public void SaveIntroSkip() => Preferences.SetInt(IntroSkip, 1);

    public bool IsIntroSkipped() => Preferences.GetInt(IntroSkip) == 1;

    /// <summary>Plays the building's tunes one after another, for ever.</summary>
    public void PlayMusicLoop() => AudioController.PlaySound(["1", "2", "3", "4", "5", "6", "7", "8", "9"], StreamGroup.MUSIC, loop: true);

    public void SaveTutorial()
    {
        OvraDebug.Game.Log("Tutorial = Save_Tutorial_Finish");
        Preferences.SetInt(TutorialReceptionFinished, 1);
    }

    public bool IsTutorialFinidhed() => Preferences.GetInt(TutorialReceptionFinished) == 1;

    /// <summary>Resets the state of a visit. The next scene and the served doll stay.</summary>
    public void ResetVariables()
    {
        currentLocation = ChosenGame = CabinetType.NONE;
        barberCurlersData.Clear();
        barberIterationIndex = nailId = hairNewIndex = hairOldIndex = 0;
        isFromElevator = false;
        FurnishedPlace = null;
    }

    /// <summary>Gives players who start over at least the diamonds of a new player.</summary>
    public void ResetFirstLogin()
    {
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        if (diamonds.Count < coinsInFirstLogin) diamonds.Count = coinsInFirstLogin;
    }
}
