namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>A button that has to rest after each use. A shade on it goes round like the hand of a clock.</summary>
sealed class ButtonCooldown : Component
{
    const float Duration = 5;

    Image shade = null!;

    /// <summary>The button was pressed while it wasn't resting.</summary>
    public event Action? Pressed;

    public bool IsReady { get; private set; } = true;

    public static ButtonCooldown AddTo(Node canvas, string picture, string place)
    {
        var at = ConnectPairScene.Art.Point("1-machine", place) * 100;
        var button = canvas.AddButton(ConnectPairScene.Art["button-" + picture], position: at, name: picture).Node;
        var shade = button.AddImage(ConnectPairScene.Art["shade"], new(0, 2), name: "Shade");
        (shade.Mode, shade.FillFrom, shade.Fill, shade.TakesTouches) = (ImageMode.Filled, FillFrom.Round, 0, false);
        var cooldown = button.Add(new ButtonCooldown { shade = shade });
        button.Add(new HoldButton()).Pressed += () =>
        {
            if (cooldown.IsReady) cooldown.Pressed?.Invoke();
        };
        return cooldown;
    }

    public void ActivateRefresh() => Run(RefreshRoutine());

    IEnumerator RefreshRoutine()
    {
        IsReady = false;
        AudioController.PlaySound("pairs-rest");
        for (var time = 0f; time < Duration; time += Time.Delta)
        {
            shade.Fill = 1 - time / Duration;
            yield return null;
        }
        shade.Fill = 0;
        IsReady = true;
        Node.PunchScale(0.12f, 0.3f, 2);
    }
}
