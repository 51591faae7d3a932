/*
 * Opens the packs that need no download, fetches the rest while showing the progress, and then
 * switches to the main menu. OnCreate hides the skip button and starts the monitor; OnStart runs
 * Load, which awaits Download and turns its result into analytics, the IsDownloaded flag and the
 * bar's last movement. Download updates totalProgress, which the monitor reads to notice a stall.
 * The button and OnDestroy cancel the same token source, which breaks off a running download.
 */
using System.Globalization;

namespace Common.Infrastructure;

/// <summary>
/// Loads the installed content before the main menu opens, which happens in any case. If the progress stalls, a button offers to go on
/// without the content.
/// </summary>
public sealed class RemoteAddressablesLoader : Component
{
    const float DELAY_BEFORE_SWITCH_SCENE = 1, FakeSeconds = 1;

    public enum Result { Failed = 0, Succeeded = 1, NotRequireUpdating = 2 }

    readonly CancellationTokenSource cancelTokenSource = new();
    float totalProgress;
    Routine? monitor;

    /// <summary>Whether the content may be used.</summary>
    public static bool IsDownloaded { get; internal set; }

    public required LoadingProgress LoadingProgress { get; init; }
    public required Button SkipButton { get; init; }

    /// <summary>The seconds after which the progress is checked, and the share that must have been loaded in that time.</summary>
    public float MonitorTimeoutSeconds { get; init; } = 15;
    public float RequiredProgressPerTimeout { get; init; } = 0.05f;

    protected override void OnCreate()
    {
        SkipButton.Clicked += cancelTokenSource.Cancel;
        SkipButton.Node.Active = false;
        monitor = Run(MonitorDownloading());
    }

    protected override void OnStart() => Run(Load);

    protected override void OnDestroy() => cancelTokenSource.Cancel();

    async Task Load()
    {
        // Stays Failed if Download throws, so a skipped download is reported as a failed one too.
        var result = Result.Failed;
        CustomAnalyticsService.SendStartDownload();
        try
        {
            result = await Download(cancelTokenSource.Token);
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Utils.LogException(exception, "Content");
        }
        catch (OperationCanceledException)
        {
            Log.Info("The player goes on without the content.");
        }
        // Stopped here so that the skip button can't appear during the final delay, when the
        // outcome is already known.
        monitor?.Stop();
        if (result == Result.Succeeded) CustomAnalyticsService.SendCompleteDownloadDone();
        if (result == Result.Failed) CustomAnalyticsService.SendCompleteDownloadFail();
        // Also covers the case with nothing to download, where no real progress ever moved the
        // bar.
        if (result != Result.Succeeded) LoadingProgress.PlayFakeProgress(FakeSeconds);
        if (result != Result.Failed)
        {
            IsDownloaded = true;
            EventsDataProvider.Initialize();
        }
        await Delay.Seconds(DELAY_BEFORE_SWITCH_SCENE);
        if (!SceneLoaderBase.IsLoadingLevel()) SceneLoader.SwitchToScene(Scenes.MainMenu);
    }

    public async Task<Result> Download(CancellationToken token)
    {
        // The result of Open is ignored, so a missing pack beside the program doesn't fail the
        // download.
        foreach (var pack in ContentPack.All.Where(pack => pack.MissingBytes < 1)) pack.Open();
        var total = ContentPack.All.Sum(pack => pack.MissingBytes);
        if (total < 1) return Result.NotRequireUpdating;
        Log.Info($"Download required: {Megabytes(total)}MB");
        var downloaded = 0L;
        foreach (var pack in ContentPack.All)
        {
            // Read before loading, because a pack reports 0 missing bytes once it is open.
            var size = pack.MissingBytes;
            if (size < 1) continue;
            if (!await pack.Load(token, share => Show(downloaded + (long)(share * size), total))) return Result.Failed;
            downloaded += size;
        }
        totalProgress = 1;
        LoadingProgress.SetProgress(1);
        LoadingProgress.SetText($"{Megabytes(total)}MB/{Megabytes(total)}MB 100%");
        return Result.Succeeded;
    }

    void Show(long current, long total)
    {
        // With 1 MB done and half of a 3 MB pack loaded, out of 4 MB, this gives 2.5 / 4, shown as
        // 62.50%.
        totalProgress = (float)current / total;
        LoadingProgress.SetProgress(totalProgress);
        LoadingProgress.SetText(string.Create(CultureInfo.InvariantCulture,
            $"{Megabytes(current)}MB/{Megabytes(total)}MB {totalProgress * 100:0.00}%"));
    }

    static string Megabytes(long bytes) => (bytes / ContentPack.BytesPerMegabyte).ToString("0.00", CultureInfo.InvariantCulture);

    IEnumerator MonitorDownloading()
    {
        for (var previous = 0f; ; previous = totalProgress)
        {
            yield return Wait.RealSeconds(MonitorTimeoutSeconds);
            // With the default values, a download that stood at 0.30 must reach 0.35 within 15
            // seconds, or the button appears. The clamp keeps a finished download, at 1, from
            // counting as stalled.
            if (totalProgress < Math.Clamp(previous + RequiredProgressPerTimeout, 0, 1)) break;
        }
        SkipButton.Node.Active = true;
        SkipButton.Node.Scale = default;
        SkipButton.Node.ScaleTo(1, 0.5f).With(Ease.OutBounce);
    }
}
