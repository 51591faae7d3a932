using System.Globalization;

namespace Ovra;

/// <summary>Shows the progress as a text such as "45.6 %"; empty at 0.</summary>
public sealed class LoadingPercent : LoadingDisplay
{
    protected override void Show(float progress) =>
        Node.Require<Label>().Text = progress > 0 ? progress.ToString("P1", CultureInfo.InvariantCulture) : "";
}
