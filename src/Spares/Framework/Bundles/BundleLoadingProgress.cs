/*
 * Polls the pack's progress on every update, writes changes to the optional image and label, and
 * hands OnDone to NextFrameCall once 1 is reached.
 */
namespace Spares.Framework;

/// <summary>Shows how much of a pack is loaded.</summary>
public class BundleLoadingProgress : BundleBehaviour
{
    /// <summary>
    /// Differs from a progress of 0, so the first update already writes to the views.
    /// </summary>
    float lastValue = -1;

    public Image? progress { get; init; }
    public Label? percent { get; init; }

    protected override void OnUpdate()
    {
        var value = BundlesManager.GetBundle(bundle).progress;
        if (value == lastValue) return;
        lastValue = value;
        if (progress != null) progress.Fill = value;
        if (percent != null) percent.Text = value >= 1 ? " " : $"{(int)(value * 100)}%";
        if (value >= 1) NextFrameCall.Add(OnDone);
    }

    protected virtual void OnDone() { }
}
