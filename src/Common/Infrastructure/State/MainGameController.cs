namespace Common.Infrastructure;

/// <summary>
/// What the player is doing, from scene to scene: where, with which doll, on the way to what. It is not saved, except for a few flags.
/// </summary>
public sealed class MainGameController : Component
{
    const string FirstGameActivation = "FirstGameActivation";
    const string IntroSkip = "IntroSkip";

    /// <summary>The first lessons are over.</summary>
    public const string TutorialReceptionFinished = "TutorialReceptionFinished";

    /// <summary>The numbers of long hairstyles. From 100 on they come with feasts.</summary>
    public static readonly IReadOnlyList<int> LongHairs = [9, 12, 16, 17, 18, 35, 200, 300];

    public static MainGameController? Instance { get; private set; }

    /// <summary>Where the transition scene leads.</summary>
    public Scenes nextScene { get; set; }

    public CabinetType currentLocation { get; set; } = CabinetType.NONE;

    /// <summary>In a room with several games: the one at which the doll was put.</summary>
    public CabinetType ChosenGame { get; set; } = CabinetType.NONE;

    public List<CurlerData> barberCurlersData { get; private set; } = [];

    /// <summary>The nail touched last.</summary>
    public int nailId { get; set; }

    public int hairNewIndex { get; set; }
    public int hairOldIndex { get; set; }

    /// <summary>Where the player looked on the way between a floor and the choice of its furniture: both begin there.</summary>
    public float? FurnishedPlace { get; set; }

    /// <summary>The doll arrives at a floor by elevator.</summary>
    public bool isFromElevator { get; set; }

    public bool barberSceneFinished { get; set; }

    /// <summary>While a doll rides the elevator, no other takes its place.</summary>
    public bool setDollDataLocked { get; set; }

    public int barberIterationIndex { get; set; }

    /// <summary>The doll being served, by its number in the save file.</summary>
    public int currentDollSkin { get; set; }

    public string? currentDollSwimsuitSkin { get; set; }

    public int coinsInFirstLogin { get; set; } = 100;

    /// <summary>In this run of the game they have shown themselves once.</summary>
    public bool HasSeenPresents { get; set; }

    /// <summary>The first one stays; any other takes itself away.</summary>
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

    /// <summary>An empty name changes nothing.</summary>
    public void SetCurrentSwimsuitSkin(string? skin)
    {
        if (skin != "") currentDollSwimsuitSkin = skin;
    }

    public string? GetCurrentSwimsuitSkin() => currentDollSwimsuitSkin;

    public void SeCurlersData(List<CurlerData> curlers) => barberCurlersData = curlers;

    public List<CurlerData> GetCurlerData() => barberCurlersData;

    public void ClearCurlersData() => barberCurlersData.Clear();

    public bool IsLongHairs(int indexHair) => LongHairs.Contains(indexHair);

    public void SaveIntroSkip() => Preferences.SetInt(IntroSkip, 1);

    public bool IsIntroSkipped() => Preferences.GetInt(IntroSkip) == 1;

    /// <summary>The building's tunes, one after another, for ever.</summary>
    public void PlayMusicLoop() => AudioController.PlaySound(["1", "2", "3", "4", "5", "6", "7", "8", "9"], StreamGroup.MUSIC, loop: true);

    public void SaveTutorial()
    {
        OvraDebug.Game.Log("Tutorial = Save_Tutorial_Finish");
        Preferences.SetInt(TutorialReceptionFinished, 1);
    }

    public bool IsTutorialFinidhed() => Preferences.GetInt(TutorialReceptionFinished) == 1;

    /// <summary>The visit is over. Where the way leads and who is served stay.</summary>
    public void ResetVariables()
    {
        currentLocation = ChosenGame = CabinetType.NONE;
        barberCurlersData.Clear();
        barberIterationIndex = nailId = hairNewIndex = hairOldIndex = 0;
        isFromElevator = false;
        FurnishedPlace = null;
    }

    /// <summary>Who starts over has at least what a new player gets.</summary>
    public void ResetFirstLogin()
    {
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        if (diamonds.Count < coinsInFirstLogin) diamonds.Count = coinsInFirstLogin;
    }
}
