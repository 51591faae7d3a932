namespace Game.MiniGames.Fashion.Fitting;

/// <summary>The movements and effects with which the doll shows her new things.</summary>
sealed class DollShow(DollsSkinController doll) : Component
{
    const float HalfTurn = 0.16f;

    /// <summary>
    /// For each kind of thing, the height at which the doll wears it, in pixels of her art, and its sound when she puts it on.
    /// </summary>
    static readonly Dictionary<ItemType, (float Height, string Sound)> things = new()
    {
        [ItemType.Hat] = (740, "fitting-hat"), [ItemType.Glasses] = (640, "fitting-glasses"), [ItemType.Masks] = (640, "fitting-mask"),
        [ItemType.Earring] = (600, "fitting-jewels"), [ItemType.Beads] = (500, "fitting-jewels"), [ItemType.Dress] = (340, "fitting-dress"),
        [ItemType.Shoes] = (40, "fitting-shoes"),
    };

    ParticleController glitter = null!;

    protected override void OnCreate()
    {
        var stars = Node.Add("Glitter").Add(new Particles(Effects.Stars, 40) { StartsByItself = false });
        glitter = Node.Add(new ParticleController(stars));
    }

    /// <summary>Lets a new thing glitter, and the doll show that she likes it.</summary>
    public void Admire(ItemType type, string skin)
    {
        var (height, sound) = things[type];
        AudioController.PlaySound(sound);
        if (skin == SkinVariant.Nothing) return;
        var place = doll.Node.WorldPosition + new Vector2(0, height * doll.Node.Scale.Y / 100);
        glitter.MoveToByTime(0, place, 0.12f, needHide: false);
        var feeling = Chance.Pick([Feeling.Cheer, Feeling.Laugh]);
        doll.Node.Require<PersonageAnimationController>().FunAnimationThenIdle(feeling, PersonagePosition.STAY);
        doll.Node.PunchScale(0.03f * doll.Node.Scale.X, 0.35f, 3);
    }

    /// <summary>Lets the doll laugh at a touch.</summary>
    public void Giggle()
    {
        doll.Node.Require<PersonageAnimationController>().FunAnimationThenIdle(Feeling.Laugh, PersonagePosition.STAY);
        ExclamationPlayer.Play(ExclamationType.LAUGH);
    }

    /// <summary>Lets the doll turn around twice, too fast to see that she has no back, and then bow to the child.</summary>
    public async Task TurnAround()
    {
        var size = doll.Node.Scale;
        // Behind the doll, so that her face stays free.
        Particles.Show(Effects.Confetti, doll.Node.WorldPosition + new Vector2(0, 5), order: -10);
        for (var turn = 0; turn < 4; turn++)
        {
            if (turn % 2 == 0) AudioController.PlaySound("fitting-turn");
            var side = turn % 2 == 0 ? -1 : 1;
            await doll.Node.ScaleTo(new Vector2(size.X * side, size.Y), HalfTurn).With(Ease.InOutSine).AsTask();
        }
        doll.Doll.Play("cheer");
        Particles.Show(Effects.Stars, doll.Node.WorldPosition + new Vector2(0, 3), order: 45);
        await Delay.Seconds(1.3f);
    }
}
