namespace Game.Reception.Salon;

/// <summary>The button of the row of dolls pulses when a master is tapped, because the player has to bring a doll.</summary>
public sealed class OpenAvatarPanelHelper : Component
{
    const float Growth = 0.2f, Seconds = 0.5f;

    Tween? pulse;

    protected override void OnCreate() => MasterActivity.OnTap += Pulse;

    protected override void OnDestroy() => MasterActivity.OnTap -= Pulse;

    void Pulse()
    {
        if (MainGameController.Instance?.IsTutorialFinidhed() == false) return;
        pulse?.Kill();
        pulse = Node.PunchScale(Node.Scale * Growth, Seconds, vibrato: 0).Loop(2);
    }
}
