namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>The doll beside the machine is glad of every ball that is caught.</summary>
sealed class Onlooker(Skeleton doll, PachinkoController controller) : Component
{
    protected override void OnCreate()
    {
        doll.SortingOrder = -10;
        doll.Ended += _ => doll.Play("idle_0", loop: true);
    }

    protected override void OnEnable() => controller.OnCaught += Cheer;

    protected override void OnDisable() => controller.OnCaught -= Cheer;

    void Cheer() => doll.Play(Chance.Pick(["cheer", "laugh", "jump"]), loop: false);
}
