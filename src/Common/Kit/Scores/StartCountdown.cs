namespace Common.Kit.Scores;

/// <summary>Counts 3, 2, 1 over the whole screen, before a round begins.</summary>
public sealed class StartCountdown : Component
{
    static readonly Color[] colors = [Color.Hex("#FFC52E"), Color.Hex("#5FCF50"), Color.Hex("#FF5299"), Color.Hex("#5CC4FF")];

    Label number = null!;
    AlphaGroup group = null!;

    public event Action? OnComplete;

    /// <summary>The first number and the last one.</summary>
    public int From { get; init; } = 3;
    public int Last { get; init; } = 1;

    /// <summary>Seconds for which each number stays.</summary>
    public float DigitTime { get; init; } = 1;

    /// <summary>The seconds of fading in before the first number, and of fading out after the last one.</summary>
    public float FadeTime { get; init; } = 0.5f;

    /// <summary>The sound after the last number; null for none.</summary>
    public string? EndSound { get; init; } = "sfx_whistle";

    public bool IsRunning => Node.Active;

    /// <summary>Adds a countdown that is hidden until <see cref="Play"/>.</summary>
    public static StartCountdown AddTo(Node canvas, StartCountdown countdown)
    {
        var frame = canvas.AddFrame("Countdown", size: new(600, 600));
        frame.Node.Active = false;
        countdown.group = frame.Node.Add(new AlphaGroup { BlocksTouches = false });
        countdown.number = frame.Node.AddLabel("", size: 430, color: Color.White, name: "Number");
        (countdown.number.OutlineWidth, countdown.number.Shadow, countdown.number.ShadowOffset) = (22, Label.Ink.WithAlpha(0.4f),
            new(0, -16));
        return frame.Node.Add(countdown);
    }

    /// <summary>Plays the countdown. If the node is destroyed meanwhile, <see cref="OnComplete"/> isn't raised.</summary>
    public async Task Play()
    {
        Node.Active = true;
        number.Text = "";
        group.Alpha = 0;
        await group.FadeTo(1, FadeTime);
        for (var digit = From; digit >= Last; digit--)
        {
            AudioController.PlaySound("sfx_countdown");
            (number.Text, number.Outline, number.Node.Scale) = (digit.ToString(), colors[digit % colors.Length], Vector2.One);
            await number.Node.ScaleTo(1.2f, DigitTime).With(Ease.OutExpo);
        }
        number.Text = "";
        if (EndSound != null) AudioController.PlaySound(EndSound);
        await group.FadeTo(0, FadeTime);
        Node.Active = false;
        OnComplete?.Invoke();
    }
}
