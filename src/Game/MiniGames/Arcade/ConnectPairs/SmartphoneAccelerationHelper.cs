namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>A little machine that rocks above the dish and shows how to move the toys. On a phone, the phone itself is tilted.</summary>
sealed class SmartphoneAccelerationHelper : Component
{
    const float StartDelay = 1, TweenDuration = 1, AngleStep = 15;
    const int LoopsCount = 3;

    public static SmartphoneAccelerationHelper AddTo(Node parent)
    {
        var icon = ConnectPairScene.Art.Put(parent, "tilt", ConnectPairScene.Art.Point("1-machine", "tilt"), order: 50);
        icon.Tint = Color.Clear;
        return icon.Node.Add<SmartphoneAccelerationHelper>();
    }

    public void ActivateHelper() => Run(async () =>
    {
        await Delay.Seconds(StartDelay);
        var icon = Node.Require<Sprite>();
        icon.Tint = Color.White;
        for (var i = 0; i < LoopsCount; i++)
            foreach (var angle in new[] { AngleStep, 0, -AngleStep, 0 }) await Node.TurnTo(angle, TweenDuration / 4).With(Ease.Linear);
        icon.Tint = Color.Clear;
    });
}
