namespace Game.MiniGames.Salon.MakeUp.Painting;

/// <summary>Takes the cape off, and lets the doll be happy about her new face.</summary>
sealed class AdmireFace(Client client, ActionCamera camera) : GuidedMission
{
    public override bool IsLastLook => true;

    protected override async Task Play()
    {
        camera.MoveByPreset(MakeupScene.Face);
        await Delay.Seconds(0.6f);
        client.TakeOffCape();
        client.React("joy", ExclamationType.SO_BEAUTIFULL);
        Particles.Show(Effects.Stars, new(-2.6f, 2.4f));
        Particles.Show(Effects.Stars, new(2.6f, 2.8f));
        await Delay.Seconds(1.8f);
    }
}
