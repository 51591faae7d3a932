namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>There is only one cake, so it comes by itself.</summary>
sealed class BringCake(Cupcake cupcake) : SceneState
{
    const float Curtain = 0.4f;

    protected override async Task Play()
    {
        AdsManager.ShowSmallBanner(AdPosition.BottomLeft);
        await Delay.Seconds(Curtain);
        await cupcake.Init(0);
    }
}
