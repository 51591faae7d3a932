namespace Game.MiniGames.Workshops.Perfume.Customer;

/// <summary>
/// The customer behind the bench, which is the doll that the child has brought. It walks along with the work, wishes for things, and shows
/// whether it likes what it gets. After every action it idles; an interrupted action counts as finished.
/// </summary>
sealed class PerfumeCharacter : Component
{
    const float Size = 0.9f, DollDefaultMoveTime = 1.5f, DollMoveToBottleSelectTime = 0.4f, HeadHeight = 7.2f;

    static readonly string[] walks = ["walk_0", "walk_1"], idles = ["idle_0", "idle_1", "idle_2", "idle_3"], wishes = ["want", "talk"],
        successes = ["cheer", "laugh", "jump"], wrongs = ["no", "surprise"], wins = ["cheer", "dance_0", "dance_1", "dance_2"];

    static readonly ExclamationType[] greeting = [ExclamationType.HELLO, ExclamationType.HI], wishing = [ExclamationType.THOUGHTFUL],
        glad = [ExclamationType.DELIGHT, ExclamationType.SATISFIED, ExclamationType.SO_BEAUTIFULL],
        surprised = [ExclamationType.SLIGHT_FRIGHT, ExclamationType.DISSATISFIED];

    static readonly Vector2 showPoint = StageArt.At(560, 1048), mixPoint = StageArt.At(1390, 1048), boilPoint = StageArt.At(1530, 1048),
        bottleSelectPoint = StageArt.At(560, 1048), colorSelectPoint = StageArt.At(600, 1048);

    Skeleton doll = null!;
    Node body = null!;
    RecipeWishCloud wishCloud = null!;
    TaskCompletionSource? playing;
    Task? wish;
    string lastIdle = "";
    bool isWalking;

    public static PerfumeCharacter AddTo(Node stage)
    {
        var node = stage.Add("Customer", showPoint);
        var skin = node.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, size: Size);
        skin.Doll.SortingOrder = PerfumeDepth.Customer;
        return node.Add(new PerfumeCharacter
        {
            doll = skin.Doll, body = skin.Node, wishCloud = RecipeWishCloud.AddTo(node, new(2.5f, 5.1f), 1.3f, PerfumeDepth.Cloud),
        });
    }

    protected override void OnCreate() => doll.Ended += Finish;

    public Task PlayHiAnimation() => React(greeting, ["wave"]);

    /// <summary>Shows a wish in the cloud, which stays until <see cref="HideWishCloud"/>.</summary>
    public async Task PlayRecipeWishAnimation(Picture wishSprite)
    {
        wishCloud.Show(wishSprite);
        AudioController.PlaySound("wish");
        var mine = wish = React(wishing, wishes);
        await mine;
        if (wish == mine) wish = null;
    }

    /// <summary>Shows delight. While the customer still tells its wish, it doesn't move: there are only a sound and hearts.</summary>
    public Task PlaySuccessAnimation()
    {
        ShowHearts();
        return React(glad, successes, ifFree: true);
    }

    /// <summary>Shows surprise. While the customer still tells its wish, there is only a sound.</summary>
    public Task PlayWrongAnimation() => React(surprised, wrongs, ifFree: true);

    public void PlayWinAnimation()
    {
        React(glad, wins).Forget("joy");
        ShowHearts();
    }

    void ShowHearts() => Particles.Show(Effects.Hearts, Node.WorldPosition + new Vector2(0, HeadHeight), order: PerfumeDepth.Cloud);

    public void HideWishCloud() => wishCloud.Hide();

    public void MoveToMixPoint() => MoveToPoint(mixPoint, DollDefaultMoveTime, isRightRotationOnEnd: false);
    public void MoveToBoilPoint() => MoveToPoint(boilPoint, DollDefaultMoveTime, isRightRotationOnEnd: false);
    public void MoveToBottleSelectPoint() => MoveToPoint(bottleSelectPoint, DollMoveToBottleSelectTime, isRightRotationOnEnd: true);
    public void MoveToColorSelectPoint() => MoveToPoint(colorSelectPoint, DollDefaultMoveTime, isRightRotationOnEnd: true);

    /// <summary>
    /// Walks to a place. A reaction on the way is heard at once, and shown on arrival, so that the customer never slides along in another
    /// pose.
    /// </summary>
    void MoveToPoint(Vector2 point, float moveTime, bool isRightRotationOnEnd)
    {
        var walk = Chance.Pick(walks);
        Play(walk, loop: true, PaceOf(walk, Vector2.Distance(point, Node.WorldPosition) / moveTime));
        isWalking = true;
        Face(point.X > Node.WorldPosition.X);
        Node.KillTweens();
        Node.MoveTo(point, moveTime).With(Ease.Linear).OnDone(() =>
        {
            Face(isRightRotationOnEnd);
            PlayIdleAnimation();
        });
    }

    /// <summary>Returns the pace of the animation at which the feet move about as fast as the doll.</summary>
    float PaceOf(string walk, float speed) => Math.Clamp(speed / (doll.Data.Find(walk, doll.View).GroundSpeed * Size), 0.6f, 3);

    void Face(bool right) => body.Scale = new(right ? Size : -Size, Size);

    async Task React(ExclamationType[] words, string[] animations, bool ifFree = false)
    {
        ExclamationPlayer.Play(Chance.Pick(words));
        if (ifFree && wish != null) return;
        if (isWalking) await Delay.Until(() => !isWalking);
        Play(Chance.Pick(animations), loop: false);
        playing = new(TaskCreationOptions.RunContinuationsAsynchronously);
        await playing.Task;
    }

    void Play(string animation, bool loop, float speed = 1)
    {
        isWalking = false;
        playing?.TrySetResult();
        playing = null;
        doll.Play(animation, loop, speed: speed);
    }

    void Finish(Track track)
    {
        if (track == doll.Playing()) PlayIdleAnimation();
    }

    void PlayIdleAnimation()
    {
        lastIdle = Ovra.Utils.GetRandomElement(idles, idle => idle != lastIdle);
        Play(lastIdle, loop: false);
    }
}
