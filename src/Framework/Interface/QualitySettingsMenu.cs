/*
 * Keeps the chosen level in the preferences and turns it into Picture.Sharpness. Enabling shows
 * the saved level, and the buttons move it by one through SetLevel, which saves at once. Only
 * Prepare and disabling apply a level to the pictures.
 */
namespace Ovra;

/// <summary>Lets the player choose how finely pictures are drawn, in a few steps. A new choice takes effect when the menu closes.</summary>
public sealed class QualitySettingsMenu : Component
{
    const string settingLevelPref = "QualitySettingsLevel";
    static readonly float[] levels = [0.5f, 0.7f, 1];

    /// <summary>The bar that shows the level.</summary>
    public required Frame fillProgress { get; init; }
    public required Label levelName { get; init; }
    public required Button increaseLevel { get; init; }
    public required Button decreaseLevel { get; init; }

    public int targetLevel { get; private set; }

    internal static void Prepare() => Apply(Saved);

    /// <summary>
    /// Without a saved value this is the highest level. Clamping keeps it a valid index into
    /// levels: a saved 5 becomes 2.
    /// </summary>
    static int Saved => Math.Clamp(Preferences.GetInt(settingLevelPref, levels.Length - 1), 0, levels.Length - 1);

    static void Apply(int level) => Picture.Sharpness = levels[level];

    protected override void OnCreate()
    {
        increaseLevel.StepsOn = decreaseLevel.StepsOn = true;
        increaseLevel.Clicked += () => SetLevel(targetLevel + 1);
        decreaseLevel.Clicked += () => SetLevel(targetLevel - 1);
    }

    protected override void OnEnable()
    {
        // Also renews the name, as language changes go unheard while this is disabled.
        SetLevel(Saved);
        LocalizationManager.OnLanguageLoaded += ShowName;
    }

    protected override void OnDisable()
    {
        LocalizationManager.OnLanguageLoaded -= ShowName;
        Apply(targetLevel);
    }

    /// <summary>
    /// Reads targetLevel and ignores its argument, so SetLevel must set the level before calling
    /// it.
    /// </summary>
    void ShowName(Languages.Language language) => levelName.Text = LocalizationManager.GetString($"quality_{targetLevel}");

    public void SetLevel(int level)
    {
        targetLevel = Math.Clamp(level, 0, levels.Length - 1);
        // The bar is never empty: level 0 fills (0 + 1) / 3 of it, level 2 all.
        fillProgress.AnchorMax = new((targetLevel + 1f) / levels.Length, 1);
        (decreaseLevel.Interactable, increaseLevel.Interactable) = (targetLevel > 0, targetLevel < levels.Length - 1);
        Preferences.SetInt(settingLevelPref, targetLevel);
        ShowName(Languages.GetLanguage());
    }
}
