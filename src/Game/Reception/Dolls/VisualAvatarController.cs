using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>Sends a doll home into its card when its time on the floor is up.</summary>
public sealed class VisualAvatarController : Component
{
    const float BeforeFlight = 0.2f, Flight = 1;

    static readonly Vector2 outOfSight = new(-16.62f, 18.99f), middle = new(0, 1.3f);

    PersonageController Doll => field ??= Node.Require<PersonageController>();

    protected override void OnEnable() => Doll.LifeTime.finishTime += Hide;

    protected override void OnDisable() => Doll.LifeTime.finishTime -= Hide;

    public void Hide()
    {
        ParticleHide();
        Particles.Show(Effects.Puff, Node.WorldPosition + middle, order: Halls.FloorDepth.Carried);
        var roster = ScriptsController.Instance?.dollListController;
        TakeAway();
        roster?.Activate(Doll.GetSkinIndex());
    }

    /// <summary>Puts the doll into its card until the first lesson needs it.</summary>
    public void HideInTutorial()
    {
        if (Node.IsLive)
        {
            ScriptsController.Instance?.dollListController?.Activate(Doll.GetSkinIndex());
            TakeAway();
        }
        Node.Position = outOfSight;
    }

    /// <summary>Lets sparkles fly from the doll to the corner where its card lies.</summary>
    public void ParticleHide()
    {
        var light = Node.Scene!.Root.Add("Going home", Node.WorldPosition + middle);
        light.Add(new Particles(Effects.Sparkles, Halls.FloorDepth.Carried));
        light.MoveTo(Camera.Main!.View.Min with { X = Camera.Main.View.Max.X }, Flight).After(BeforeFlight).OnDone(light.Destroy);
    }

    /// <summary>Takes the doll off the floor. Its card isn't changed.</summary>
    public void TakeAway()
    {
        if (!Node.IsLive) return;
        Doll.ResetActions();
        Doll.PostEventOnHide();
        Doll.ShowLifeTimer(false);
        Node.Active = false;
    }
}
