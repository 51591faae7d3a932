/*
 * Runs the two scenes at the judges' desk: telling the task and marking a doll.
 * GenerateCategoryPanel starts two things side by side, the board that flips to the theme and a
 * timer that ends in ShowGeneratedWish, which lets the cloud tell the colour and then raises
 * OnCompleteGenerateCategory. Hurry shortens both through isHurried and a new timer.
 * EvaluateCharacter is separate: it shows the portrait, lets the judges mark, and clears up before
 * it raises its own event. Everything is built in OnPlaced, which has to run first.
 */
using Game.MiniGames.Fashion.Show.Judges;

namespace Game.MiniGames.Fashion.Show.States;

/// <summary>The judges at their desk, and above it the board that shows the theme.</summary>
sealed class FashionShowJudgesState() : FashionShowState(FashionState.Judges, WholeStage)
{
    /// <summary>Seconds from the first look at the board until the colour is told.</summary>
    const float UntilWish = 8;

    /// <summary>Seconds until the colour is told after a tap.</summary>
    const float UntilQuickWish = 1.4f;

    /// <summary>
    /// The board's flips through the themes, which become slower and slower: the seconds of the first and the last one, and the factor
    /// between two.
    /// </summary>
    const float FirstFlip = 0.14f, LastFlip = 0.55f, Slower = 1.16f;

    const float DeskHeight = -1.9f, FloorBelowDesk = 2.9f, BoardSize = 0.8f, PortraitSize = 0.5f;

    static readonly Vector2 boardPlace = new(0, 3.2f), cloudPlace = new(4.5f, 2.9f), portraitPlace = new(-3.9f, 3.46f);

    static readonly ActionCameraPreset
        left = ActionCameraPreset.Around(new(-3.9f, 0.1f), new(6, 5.6f), duration: 1.6f),
        right = ActionCameraPreset.Around(new(3.9f, 0.1f), new(6, 5.6f), duration: 2.8f);

    readonly List<Judge> judges = [];
    Node containerGeneratedCategory = null!, cloud = null!, wish = null!, portraitRing = null!;
    Sprite cloudWish = null!;
    AvatarVisualComponent portrait = null!;
    Routine? untilWish;
    double wishTime;
    bool isHurried;

    /// <summary>The theme and the colour were told.</summary>
    public event Action? OnCompleteGenerateCategory;
    public event Action<FashionShowParticipant>? OnCompleteEvaluateParticipant;

    public required FashionShowTaskGenerator fashionShowTaskGenerator { get; init; }

    /// <summary>The judges in the order in which they greet and mark. The last one's mark decides.</summary>
    public IReadOnlyList<Judge> Judges => judges;

    public ActionCameraPreset cameraPresetLeft => left;
    public ActionCameraPreset cameraPresetRight => right;
    /// <summary>
    /// The copy changes the duration alone, so the WholeStage preset that other places share stays
    /// as it is.
    /// </summary>
    public ActionCameraPreset cameraPresetDefault => actionCameraPreset with { Duration = 1.6f };

    /// <summary>
    /// The lower-case name of the theme is part of the art's key, so a renamed or added theme needs
    /// art under the matching key.
    /// </summary>
    public static string PictureOf(FashionCategory category) => FashionShowScene.Art[$"theme-{category.ToString().ToLowerInvariant()}"];

    /// <summary>Returns the shirt that stands for a colour: a mere blot would be taken for a ball.</summary>
    public static string PictureOf(FashionColor color) => FashionShowScene.Art[$"shirt-{color.ToString().ToLowerInvariant()}"];

    protected override void OnPlaced()
    {
        if (judges.Count > 0) return;
        var art = FashionShowScene.Art;
        NightRoof.AddTo(Node, floor: 0.6f);
        art.Put(Node, "board", boardPlace, ShowDepth.Board).Node.Scale = new(BoardSize);
        containerGeneratedCategory = Node.Add("Theme", boardPlace);
        containerGeneratedCategory.Scale = new(BoardSize);
        containerGeneratedCategory.Add("Question").Add(new Sprite("icons/red-question-mark", ShowDepth.Board + 1)).Node.Scale = new(8);
        // The desk's art decides how many judges there are: each of its points gives one chair and
        // one judge. Just the X of a point is used, as the floor lies at -1.9 - 2.9 = -4.8 for all
        // of them.
        var places = art.Points("desk", "places");
        for (var i = 0; i < places.Length; i++)
        {
            var floor = new Vector2(places[i].X, DeskHeight - FloorBelowDesk);
            art.Put(Node, $"chair-{i}", floor, ShowDepth.Chair).Node.Scale = new(0.9f);
            judges.Add(Judge.AddTo(Node, floor, i));
        }
        art.Put(Node, "desk", new(0, DeskHeight), ShowDepth.Desk);
        foreach (var (picture, x) in ((string, float)[])[("vase", -6.7f), ("juice-0", -2.4f), ("juice-1", 6.6f)])
            art.Put(Node, picture, new(x, DeskHeight + 0.06f), ShowDepth.Desk + 1);
        NightRoof.AddCrowd(Node, "crowd-near", 4.2f, -6.7f, ShowDepth.CrowdBefore, 0.62f);
        AddCloud();
        AddPortrait();
    }

    /// <summary>Adds the portrait of the doll whose marks the judges show.</summary>
    void AddPortrait()
    {
        portraitRing = FashionShowScene.Art.Put(Node, "board", portraitPlace, ShowDepth.Board).Node;
        portrait = portraitRing.AddWorldCanvas("Doll", default, new(424), ShowDepth.Board + 1).Node.AddAvatar(new SkinVariant(), size: 424);
        portrait.More = [LookEntry.Hat, LookEntry.Glasses];
        portraitRing.Active = false;
    }

    /// <summary>
    /// Null hides the portrait. For a doll, the look is read anew at each call, so the portrait
    /// wears what she has on at that moment.
    /// </summary>
    void ShowPortrait(FashionShowParticipant? doll)
    {
        portraitRing.Active = doll != null;
        if (doll == null) return;
        portrait.SetParams(doll.dollsSkinController.GetSkinVariant());
        portraitRing.ScaleTo(PortraitSize, 0.4f).From(Vector2.Zero).With(Ease.OutBack);
    }

    void AddCloud()
    {
        // The outer node holds the place on the stage and the inner one moves within it, so that
        // ShowGeneratedWish can animate the cloud to the local position zero.
        cloud = Node.Add("Colour", cloudPlace).Add("Cloud");
        var paper = cloud.Add("Paper").Add(new Sprite("ui/panels/cloud", ShowDepth.Cloud) { Mode = SpriteMode.Simple });
        // Dividing by the picture's size gives the paper the same extent whatever the picture
        // measures. Width and height are scaled separately.
        paper.Node.Scale = new Vector2(3.4f, 2.7f) * 100 / paper.Picture!.Size;
        cloud.Add("Tail", new(-0.9f, -1.3f)).Add(new Sprite("ui/panels/cloud-tail-thought", ShowDepth.Cloud)).Node.Rotation = -20;
        var middle = cloud.Add("Middle");
        middle.Scale = new(0.8f);
        wish = middle.Add("Wish");
        cloudWish = wish.Add(new Sprite(PictureOf(fashionShowTaskGenerator.Color), ShowDepth.Cloud + 1));
        cloud.Active = false;
    }

    public void PlayGreetings(float duration)
    {
        // The first judge gets 0 and later ones get growing shares that stay below the duration:
        // with a duration of 3, the first three get 0, 1.5 and 2.
        for (var i = 0; i < judges.Count; i++) judges[i].Greeting(duration - duration / (i + 1));
    }

    public void GenerateFashionCategory() => GenerateCategoryPanel();

    public void GenerateCategoryPanel()
    {
        var category = fashionShowTaskGenerator.Category;
        // Runs beside the timer below and isn't awaited. The theme was read before, so the flips
        // keep one goal even if the generator changes meanwhile.
        Run(async () =>
        {
            containerGeneratedCategory.Find("Question")?.Destroy();
            var panel = containerGeneratedCategory.Add("Panel").Add(new Sprite { SortingOrder = ShowDepth.Board + 1 });
            await FlipThrough(panel, category);
            Particles.Show(Effects.Confetti, boardPlace, order: ShowDepth.Sign);
            Particles.Show(Effects.Stars, boardPlace, order: ShowDepth.Sign);
            AudioController.PlaySound("show-theme");
            foreach (var judge in judges) judge.Rejoice();
        });
        (untilWish, wishTime) = (this.Invoke(ShowGeneratedWish, UntilWish), Time.Now + UntilWish);
    }

    /// <summary>Stops the board at the theme, and lets the colour be told soon.</summary>
    public void Hurry()
    {
        // Before the panel is generated wishTime is 0, so a tap does nothing. Later a tap counts
        // once, and just if it brings the colour forward: 3 seconds after the start it moves the
        // colour from 8 to 4.4 seconds, but after 6.6 seconds it is ignored.
        if (isHurried || wishTime < Time.Now + UntilQuickWish) return;
        isHurried = true;
        untilWish?.Stop();
        untilWish = this.Invoke(ShowGeneratedWish, UntilQuickWish);
    }

    async Task FlipThrough(Sprite panel, FashionCategory goal)
    {
        var all = Enum.GetValues<FashionCategory>();
        var shown = Chance.Range(0, all.Length);
        // Ten flips grow from 0.14 to about 0.53 seconds and take about 3 seconds together. From
        // then on the time stays at 0.55 until the goal shows. With six themes that takes at most
        // five more flips, so the theme stands after about 5.2 seconds, well before the colour at
        // 8.
        for (var time = FirstFlip; time < LastFlip || all[shown] != goal; time = MathF.Min(LastFlip, time * Slower))
        {
            // A tap takes effect at the next flip, which jumps to the goal and ends the loop. The
            // wait before it is at most 0.55 seconds, so the theme still comes before the colour,
            // 1.4 seconds after the tap.
            if (isHurried) (shown, time) = (Array.IndexOf(all, goal), LastFlip);
            else shown = (shown + 1) % all.Length;
            panel.Picture = Picture.Load(PictureOf(all[shown]));
            panel.Pivot = panel.Picture.Size / 2;
            panel.Node.ScaleTo(1, time * 0.6f).From(new Vector2(0.8f));
            AudioController.PlaySound("tick");
            // Leaves without the last wait, so that the confetti comes as soon as the goal shows.
            if (time >= LastFlip && all[shown] == goal) return;
            await Delay.Seconds(time);
        }
    }

    public void ShowGeneratedWish()
    {
        cloud.Active = true;
        cloudWish.Picture = Picture.Load(PictureOf(fashionShowTaskGenerator.Color));
        wish.Active = false;
        (cloud.Position, cloud.Scale, wish.Scale) = (new(-1.6f, -2.2f), new(0.05f), new(0.05f));
        AudioController.PlaySound("wish");
        // The cloud takes 0.4 seconds and the shirt another 0.2, so listeners hear of the end
        // about 0.6 seconds after the cloud appears, when the colour can be seen in full size.
        new Sequence()
            .Append(cloud.MoveLocalTo(default, 0.4f).With(Ease.Linear))
            .Join(cloud.ScaleTo(1, 0.4f).With(Ease.Linear))
            .Call(() => wish.Active = true)
            .Append(wish.ScaleTo(1, 0.2f).With(Ease.OutSine))
            .Call(() => OnCompleteGenerateCategory?.Invoke());
    }

    public void HideCloud() => cloud.Active = false;

    /// <summary>Lets all judges decide at once. Then their signs come up one after the other, and leave together.</summary>
    public void EvaluateCharacter(FashionShowParticipant participant, float duration)
    {
        // The judges' times stay below 85 % of the duration, which leaves the last sign a while
        // before all are hidden. With a duration of 4, the first three judges get 0, 1.7 and about
        // 2.27, and the signs go at 4.
        var time = 0.85f * duration;
        ShowPortrait(participant);
        this.Invoke(() =>
        {
            foreach (var judge in judges) judge.HideGradeSign();
            ShowPortrait(null);
            OnCompleteEvaluateParticipant?.Invoke(participant);
        }, duration);
        for (var i = 0; i < judges.Count; i++) judges[i].EvaluateCharacter(participant, time - time / (i + 1));
    }

    /// <summary>
    /// Without this, the cloud would still be there with the old colour when the place is shown
    /// again.
    /// </summary>
    protected override void OnDisable() => HideCloud();
}
