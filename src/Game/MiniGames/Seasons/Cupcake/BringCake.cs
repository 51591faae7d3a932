namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>Puts the cake on the table without a choice, for feasts that have only one.</summary>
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
