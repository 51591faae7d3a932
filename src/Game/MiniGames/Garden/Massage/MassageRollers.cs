/*
 * Shows the kneading. OnCreate builds the rollers and the shaking air once, hidden under a common
 * node. Begin moves that node to the chosen zone and starts a looping tween for each part; End
 * kills the tweens and hides the node when the guest's massage animation is complete.
 */
using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage;

/// <summary>Two rollers that run in a zone while the chair kneads it, and the shaking air behind the doll.</summary>
sealed class MassageRollers(Chair chair, MassageChairCharacter guest) : Component
{
    const float Reach = 0.55f;

    readonly List<Tween> motions = [];
    Node place = null!;

    protected override void OnCreate()
    {
        place = Node.Add("Rollers");
        for (var i = 0; i < 2; i++)
        {
            Art.Put(place, "roller", new(0.8f * i - 0.4f, 0), Chair.Behind + 4).Node.Scale = new(0.8f);
            // The two stand at x = -1.3 and 1.3, outside the rollers at -0.4 and 0.4, and the
            // negative scale mirrors the second.
            var shake = Art.Put(place, "shake", new(2.6f * i - 1.3f, 0.2f), Chair.Behind + 6).Node;
            shake.Scale = new(i == 0 ? 0.9f : -0.9f, 0.9f);
        }
        place.Active = false;
    }

    protected override void OnEnable()
    {
        chair.OnSelectedMassageZone += Begin;
        guest.OnCompleteMassageAnimation += End;
    }

    protected override void OnDisable()
    {
        chair.OnSelectedMassageZone -= Begin;
        guest.OnCompleteMassageAnimation -= End;
        End();
    }

    void Begin(ChairZoneType zone)
    {
        // Stops a run that is still going, or its tweens would work against the new ones.
        End();
        place.Position = Chair.PlaceOf(zone);
        place.Active = true;
        foreach (var part in place.Children)
        {
            // Y goes back to 0 because a killed tween leaves a roller at any height; each run then
            // swings from -0.55 to 0.55.
            var (isRoller, home, reach) = (part.Name == "roller", part.Position with { Y = 0 }, new Vector2(0, Reach));
            if (isRoller) motions.Add(part.MoveLocalTo(home + reach, 0.4f).From(home - reach).BackAndForth());
            else motions.Add(part.Require<Sprite>().FadeTo(0.9f, 0.18f).From(0.15f).Loop(mode: LoopMode.BackAndForth));
        }
    }

    void End()
    {
        foreach (var motion in motions) motion.Kill();
        motions.Clear();
        // The node may already be gone when OnDisable calls this.
        if (place.IsAlive) place.Active = false;
    }
}
