/*
 * Waits for the language storage to announce a new target, then greys the button's image and shows
 * the flag, whose fill the base class drives; OnDone undoes both.
 */
namespace Spares.Framework;

/// <summary>Fills the flag on a language button while the sounds of that language are loaded.</summary>
public sealed class LanguageBundleProgress : BundleLoadingProgress
{
    static readonly Color waiting = new(0.5f, 0.5f, 0.5f);

    public required string flags { get; init; }

    LocalizationBundles? storage;

    protected override void Init()
    {
        if (progress != null) progress.Node.Active = false;
        // Null with any other kind of storage; nothing is subscribed then and the flag stays
        // hidden.
        storage = LocalizationManager.Storage as LocalizationBundles;
        storage?.OnTargetChanged += Show;
    }

    /// <summary>
    /// Init runs only where packs are allowed, so storage can still be null here.
    /// </summary>
    protected override void OnDestroy() => storage?.OnTargetChanged -= Show;

    void Show(Languages.Language language)
    {
        if (Node.Get<Image>() is { } image) image.Tint = waiting;
        if (progress == null) return;
        progress.Node.Active = true;
        progress.Picture = LangButton.GetIcon(flags, language);
    }

    protected override void OnDone()
    {
        if (Node.Get<Image>() is { } image) image.Tint = Color.White;
        if (progress != null) progress.Node.Active = false;
    }
}
