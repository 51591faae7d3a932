namespace Game.MiniGames.Fashion.Photo;

/// <summary>Takes several photos in a row, each of another pose.</summary>
sealed class PhotoManager : Component
{
    public const int Count = 4;

    const int Width = 720, Height = 900;
    const float UntilShot = 0.7f, PulseSeconds = 0.3f, BetweenPulses = 2, Wobble = 0.5f;

    /// <summary>The strength of the flash. A brighter one could harm sensitive eyes.</summary>
    const float FlashStrength = 0.55f;

    readonly List<Picture> photoss = [];
    bool isShooting;

    public event Action<IReadOnlyList<Picture>>? CreatePhotos;

    public required Camera photoCamera { get; init; }
    public required Button photoButton { get; init; }

    /// <summary>The image that covers the screen for the flash.</summary>
    public required Image splash { get; init; }
    public required PersonAnimationcontroller animationController { get; init; }

    protected override void OnCreate()
    {
        photoButton.Clicked += () => DoAutoPhotos(Count);
        Run(PulseButton());
    }

    protected override void OnDestroy()
    {
        foreach (var photo in photoss) photo.Dispose();
    }

    IEnumerator PulseButton()
    {
        while (!isShooting)
        {
            yield return photoButton.Node.ScaleTo(0.86f, PulseSeconds).With(Ease.InCubic).Loop(4, LoopMode.BackAndForth);
            yield return Wait.Seconds(BetweenPulses);
        }
    }

    /// <summary>Takes the photos, once a visit, however often the button is pressed.</summary>
    public void DoAutoPhotos(int count)
    {
        if (isShooting) return;
        isShooting = true;
        photoButton.Interactable = false;
        Run(() => Shoot(count));
    }

    /// <summary>Takes one photo of the doll as she stands.</summary>
    public void Photo() => Run(async () =>
    {
        Splash();
        photoss.Add(await photoCamera.CaptureAsync(Width, Height));
        Finish();
    });

    async Task Shoot(int count)
    {
        SomeMovinng();
        var shots = new List<Task<Picture>>();
        for (var autoCount = count; autoCount > 0; autoCount--)
        {
            Splash();
            AudioController.PlaySound("sfx_camera");
            animationController.SetPoseState();
            await Delay.Seconds(UntilShot);
            shots.Add(photoCamera.CaptureAsync(Width, Height));
        }
        photoss.AddRange(await Task.WhenAll(shots));
        animationController.PlayCurentAnimation();
        Finish();
    }

    void Finish()
    {
        AudioControllerBase.StopSound("sfx_camera", 0.2f);
        CreatePhotos?.Invoke(photoss);
    }

    /// <summary>Moves the camera a little, like a photographer who looks for the best place.</summary>
    void SomeMovinng()
    {
        var view = Camera.Main!.Node;
        var start = view.Position;
        view.MoveLocalTo(start + new Vector2(Chance.Range(-Wobble, Wobble), Chance.Range(-Wobble, Wobble)), 0.8f).With(Ease.InOutSine)
            .OnDone(() => view.MoveLocalTo(start, 0.5f).With(Ease.InOutSine));
    }

    void Splash() => new Sequence()
        .Append(splash.FadeTo(FlashStrength, 0.25f).From(0).With(Ease.InCubic))
        .Append(splash.FadeTo(0, 0.15f).With(Ease.InCubic));
}
