using System.Globalization;

namespace Ovra;

/// <summary>Such as "45.6 %"; nothing as long as nothing has come.</summary>
public sealed class LoadingPercent : LoadingDisplay
{
    protected override void Show(float progress) =>
        Node.Require<Label>().Text = progress > 0 ? progress.ToString("P1", CultureInfo.InvariantCulture) : "";
}
