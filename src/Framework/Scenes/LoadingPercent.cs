using System.Globalization;

namespace Ovra;

public sealed class LoadingPercent : LoadingDisplay
{
    protected override void Show(float progress) => Node.Require<Label>().Text = progress.ToString("P0", CultureInfo.InvariantCulture);
}
