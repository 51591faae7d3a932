/*
 * Listens to LocalizationBundles: a new target language greys the node's image and shows that
 * language's icon, and OnDone undoes both. With another kind of storage nothing is subscribed, and
 * Show isn't called.
 */
namespace Ovra;

/// <summary>On a language button: the flag that was asked for fills while its sounds are on their way.</summary>
public sealed class LanguageBundleProgress : BundleLoadingProgress
{
    static readonly Color waiting = new(0.5f, 0.5f, 0.5f);

    public required string flags { get; init; }

    LocalizationBundles? storage;

    protected override void Init()
    {
        if (progress != null) progress.Node.Active = false;
        storage = LocalizationManager.Storage as LocalizationBundles;
        storage?.OnTargetChanged += Show;
    }

    /// <summary>
    /// Mirrors the subscription in Init; without it the storage would go on calling Show on a
    /// destroyed component.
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
