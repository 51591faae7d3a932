/*
 * Plays one turn of the barber, which Build picks from
 * BarberController.Visit.barberIterationIndex. Build sets up the camera, the room, the guest and
 * the master, and hands the matching step to game.Run. Foam, Shower, Dry and Curl each run for a
 * few seconds and end in GoOn, which changes to Scenes.Barber. For Dyed the step is empty, and
 * SayGoodbye runs through CompleteMiniGame instead and marks the visit's barber scene as finished.
 * The steps use the fields that Build fills, so these must be set before game.Run.
 */
using Game.MiniGames.Salon.Barber.Tools;
using static Game.MiniGames.Salon.Barber.BarberScene;

namespace Game.MiniGames.Salon.Barber;

/// <summary>
/// The barber's part: he foams, showers, dries and curls, each after the child has done so. At the end he and the doll say goodbye.
/// </summary>
public sealed class IterationBarberScene : Scene
{
    /// <summary>
    /// Nearer is taken off Floor: the chair and the pair at the farewell are placed from -4 - 0.95
    /// = -4.95, while the barber at work stands at -4 + 0.3 = -3.7.
    /// </summary>
    const float Size = 0.86f, Floor = -4, Nearer = 0.95f, PhraseSeconds = 3, BubbleSeconds = 0.03f;

    static readonly ActionCameraPreset
        atWork = ActionCameraPreset.Around(new(0.3f, -0.8f), new(11, 8.7f)),
        talking = ActionCameraPreset.Around(new(-1.7f, -0.1f), new(13, 10.2f));

    /// <summary>The barber's look, which is the same as on his floor.</summary>
    static readonly (string Part, string Name)[] look = [("hair", "hair_21"), ("outfit", "master_barber"), ("shoes", "shoes_2"),
        ("eyes", "plain")];

    /// <summary>The water of the shower. It stays on the hair, and never gets into the eyes.</summary>
    static readonly ParticleEffect water =
        Jets.Water with { Rate = 130, Direction = 345, Gravity = new(0, -5), Life = (0.1f, 0.22f), CollidesWith = 0 };

    /// <summary>The way from the barber's hand to the mouth of the shower in it.</summary>
    static readonly Vector2 spray = new(0.48f, -0.69f);

    MiniGameController game = null!;
    Guest guest = null!;
    Skeleton master = null!;
    ActionCamera camera = null!;

    protected override void Build()
    {
        PaintStock.LayOut();
        var step = BarberController.Visit.barberIterationIndex;
        // The comparison relies on the order of the values in BarberIteration: whatever sorts
        // before Dried gets the washing room and the wash chair.
        var (isWashing, isLeaving) = (step < BarberIteration.Dried, step == BarberIteration.Dyed);
        camera = ActionCamera.AddTo(Root, StageArt.Room, isLeaving ? talking : atWork);
        Root.Add(new RandomMusicPlayer("Salon Music 8 Loop"));
        HomeButton.AddTo(Root.AddCanvas().Node);
        AddRoom(Root, isWashing, up: 1.4f);
        Art.Put(Root, "floor", new(0, Floor + 2.1f), order: -90);
        game = BarberController.AddGame(Root);
        guest = AddGuest(isWashing, isLeaving);
        // The guest has to be in place first, because the barber's x is measured from the doll's
        // head: 2.5 units to its left at work, 4.2 at the farewell.
        master = AddMaster(guest.Doll.BoneToWorld("head").X - (isLeaving ? 4.2f : 2.5f), further: isLeaving ? -Nearer : 0.3f);
        // A step without a case here, such as Dyed, yields a finished task, so the barber does no
        // work in it.
        game.Run(() => step switch
        {
            BarberIteration.Foamed => Foam(),
            BarberIteration.Washed => Shower(),
            BarberIteration.Dried => Dry(),
            BarberIteration.Curled => Curl(),
            _ => Task.CompletedTask,
        });
        // DyeHair calls game.Pay before it finishes the Dyed iteration, so this visit is passed on
        // as paid.
        if (isLeaving) game.CompleteMiniGame(SayGoodbye, isPaid: true);
    }

    Guest AddGuest(bool isWashing, bool isLeaving)
    {
        const float floorThing = 2.25f;
        if (isLeaving)
        {
            // The guest's node lies 5.27 * 0.86, about 4.53 units, above the line at -4.95 on
            // which the barber's node is put.
            var goes = Guest.AddTo(Root, new(0, Floor - Nearer + 5.27f * Size), Size, front: false, pose: "idle_0");
            goes.Doll.Node.Scale = goes.Doll.Node.Scale with { X = -Size }; // mirrored, so that the two look at each other
            return goes;
        }
        var name = isWashing ? "room/wash-chair" : "seat";
        var chair = Root.Add("Chair", new(1.6f, Floor - Nearer));
        chair.Scale = new(isWashing ? floorThing : 0.95f);
        Art.Put(chair, name + "-back", order: -20);
        var sits = Guest.AddTo(Root, default, Size, front: false, pose: isWashing ? "barber_lean" : "chair_freeze");
        // Shifts the guest by the gap between the chair's "seats" point and the doll's "seat"
        // point, so that both meet. The chair's scale and the doll's pose must be set before,
        // since both points depend on them.
        sits.Node.WorldPosition += chair.PointToWorld(Art.Point(name + "-back", "seats")) - sits.Doll.PointToWorld("seat");
        // The front takes its pivot from the back's picture, so that the two halves line up.
        // Orders -20 and 20 leave room for the doll between them, and the barber at 30 comes
        // before both.
        chair.Add("Front").Add(new Sprite(Art[name + "-front"], 20) { Pivot = ArtPoints.Anchor(Art[name + "-back"]) });
        sits.PutOnCape();
        return sits;
    }

    Skeleton AddMaster(float x, float further)
    {
        var node = Root.Add("Master", new(x, Floor + further));
        node.Scale = new(Size);
        var doll = node.Add(new Skeleton("doll") { SortingOrder = 30 });
        foreach (var (part, name) in look) doll.Wear(part, name);
        doll.Play("idle_0");
        return doll;
    }

    /// <summary>Lets foam grow under the barber's hands.</summary>
    async Task Foam()
    {
        guest.WearWetHair();
        var foam = Lather();
        master.Play("barber_foam", loop: true);
        ExclamationPlayer.Play(ExclamationType.THOUGHTFUL);
        Root.Add("Sound").Add(new PlaySoundComponent("sfx_washing_far") { Loop = true });
        // The random keys shuffle the bubbles, so the foam grows in no visible order. At 0.06
        // seconds each, 50 bubbles would take 3 seconds.
        foreach (var bubble in foam.AllBubbles.OrderBy(_ => Chance.Value))
        {
            bubble.ActiveBubble();
            await Delay.Seconds(2 * BubbleSeconds);
        }
        await Delay.Seconds(2);
        GoOn();
    }

    async Task Shower()
    {
        guest.WearWetHair();
        var foam = Lather();
        // The foam of the previous turn belongs to another scene, so it is built anew here before
        // the loop takes it away bubble by bubble.
        foam.Create();
        Hold("barber-shower", "prop_far");
        master.Play("barber_rinse", loop: true);
        Root.Add("Sound").Add(new PlaySoundComponent("sfx_wash_off_shampoo_far") { Loop = true });
        var hand = Root.Add("Hand");
        // Follow is called once by hand before the spray is added, so that the water starts at the
        // shower and not at the scene's origin.
        hand.Add(new BoneFollower(master, "prop_far")).Follow();
        hand.Add("Spray", spray).Add(new Particles(water, order: 35));
        await Delay.Seconds(0.5f);
        foreach (var bubble in foam.AllBubbles.OrderBy(_ => Chance.Value))
        {
            bubble.DeactiveBubble();
            await Delay.Seconds(2 * BubbleSeconds);
        }
        await Delay.Seconds(1.5f);
        // Takes the follower and the spray with it, so the water has stopped before the doll shows
        // her joy.
        hand.Destroy();
        await Enjoy();
        GoOn();
    }

    async Task Dry()
    {
        Hold("barber-dryer", "prop_near");
        master.Play("barber_blow", loop: true);
        guest.FeelWind();
        ExclamationPlayer.Play(ExclamationType.THOUGHTFUL);
        Root.Add("Sound").Add(new PlaySoundComponent("sfx_blow_dry_far") { Loop = true });
        await Delay.Seconds(2.6f);
        GoOn();
    }

    /// <summary>Lets the barber put in the same curlers as the child.</summary>
    async Task Curl()
    {
        master.Play("barber_roll", loop: true);
        // SetCurlers has stored these in the visit. They stay there until DyeHair clears them, and
        // with an empty list the barber only plays his movement.
        foreach (var curler in BarberController.Visit.GetCurlerData()) Curler.Put(guest, curler, Guest.HasLongHair, front: false);
        await Delay.Seconds(2.4f);
        await Enjoy();
        GoOn();
    }

    async Task SayGoodbye()
    {
        var talk = EmojiDialogueData.LoadAny(Occasion.Farewell);
        // This plays once and accompanies the first phrase, which is why the loop starts "talk"
        // and "idle_0" only from the second phrase on.
        master.Play("barber_present", loop: false);
        (Skeleton Speaks, Skeleton Listens)[] turns = [(master, guest.Doll), (guest.Doll, master)];
        // The shorter of the two counts decides: with one phrase only the barber speaks, with none
        // the hair is shown at once, and phrases after the second are left out.
        for (var phrase = 0; phrase < Math.Min(turns.Length, talk.PhrasesCount); phrase++)
        {
            var (speaks, listens) = turns[phrase];
            var cloud = Root.Add("Cloud", speaks.Node.Position + new Vector2(0, 7.9f * Size)).Add(new EmojiCloud { IsSpeech = true });
            cloud.Node.Scale = new(1.2f);
            if (phrase > 0) speaks.Play("talk", loop: true);
            if (phrase > 0) listens.Play("idle_0", loop: true);
            cloud.Show(talk.GetDialoguePhrase(phrase).Phrase);
            await Delay.Seconds(PhraseSeconds);
            cloud.Hide();
        }
        await ShowHair();
        await Enjoy();
        await Delay.Seconds(0.8f);
        // Set last, after the awaited farewell, so the visit does not count as finished while the
        // two still talk.
        BarberController.Visit.barberSceneFinished = true;
    }

    /// <summary>Turns the doll to the child, so that it sees the new hair as it was painted, in the frame of the great mirror.</summary>
    async Task ShowHair()
    {
        // The painted hair is awaited before the doll turns, so that she does not face the child
        // before it is there.
        await HairDye.Fetch(guest.Doll.Worn("hair"));
        // Undoes the mirroring from AddGuest. The head's place is read only after this and the
        // turn, because both can move it.
        guest.Doll.Node.Scale = new(Size);
        guest.Skin.Front(true);
        guest.Doll.Play("idle_0", loop: true);
        StepAside();
        var face = guest.Doll.BoneToWorld("head", new(0, -70));
        Particles.Show(Effects.Stars, face + new Vector2(0, 1.4f));
        await camera.MoveByPresetAsync(ActionCameraPreset.Around(face - new Vector2(0, 0.3f), new(7.4f, 6.2f)));
    }

    /// <summary>Lets the barber walk out of the picture, in which a narrow window would show only half of him.</summary>
    void StepAside()
    {
        // Mirrored to face left, the way he walks. The move is not awaited, so the camera closes
        // in while he is still leaving.
        master.Node.Scale = new(-Size, Size);
        master.Play("walk_0", loop: true);
        master.Node.MoveTo(master.Node.WorldPosition - new Vector2(6, 0), 1.6f);
    }

    FoamController Lather() => guest.AddFoam(spacing: 52, size: 0.38f);

    void Hold(string prop, string hand) => master.SetSlot(hand, Picture.Load("doll/props/" + prop), upright: true);

    /// <summary>
    /// Waits for as many seconds as the exclamation player returns, so the caller goes on only
    /// after that time.
    /// </summary>
    async Task Enjoy()
    {
        guest.Doll.Mood = "joy";
        await Delay.Seconds(ExclamationPlayer.Play(ExclamationType.SATISFIED));
    }

    static void GoOn() => BarberController.GoTo(Scenes.Barber);
}
