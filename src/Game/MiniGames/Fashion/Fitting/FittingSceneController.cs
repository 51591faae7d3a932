namespace Game.MiniGames.Fashion.Fitting;

/// <summary>Leads through the fitting: the doll tries things on until the child likes her, turns around, and is photographed.</summary>
sealed class FittingSceneController : Component
{
    const float UntilComplete = 3, UntilCelebration = 0.5f, UntilPhotoRoom = 0.7f;

    bool isComplete;

    /// <summary>The child has decided: the panels leave, and the whole doll comes into view.</summary>
    public event Action? OnPreAnimate;
    public event Action? OnStartAnimate;

    public required DollsSkinController doll { get; init; }
    public required OutfitUI _outfitUI { get; init; }
    public required Button _completeButton { get; init; }

    /// <summary>Lets the doll show herself, and ends when she has done so.</summary>
    public required Func<Task> Celebration { get; init; }

    /// <summary>The hats that go with one hair, by its number in <see cref="HatsForHair.All"/>.</summary>
    public static IReadOnlyList<string> GetHatKeys(int hair) => HatsForHair.All[hair].hats;

    protected override void OnCreate()
    {
        _completeButton.Clicked += CompleteButtonPress;
        _completeButton.Node.Scale = default;
        Run(ShowCompleteButton);
    }

    async Task ShowCompleteButton()
    {
        await Delay.Seconds(UntilComplete);
        if (isComplete) return;
        await _completeButton.Node.ScaleTo(1, 0.5f).With(Ease.OutBounce).AsTask();
        if (!isComplete) _completeButton.Node.Require<ButtonShaker>().StartShake();
    }

    protected override void OnStart()
    {
        ShowActualHats();
        _outfitUI.ActivateCategory(ItemType.Glasses);
        var hints = DefaultHintService.Of(Node);
        hints.StartTapHint(_outfitUI.AnyItem);
        _outfitUI._itemData.OnEquipped += (_, _) =>
        {
            if (isComplete) return;
            hints.IsReminder = true; // the hint comes later, because there are more things to try on
            hints.StartTapHint(_completeButton.Node);
        };
        CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.StartFitting);
    }

    void ShowActualHats()
    {
        var currentHair = SkinNames.Read(doll.GetCurrentSkinByItemType(ItemType.Hair)).Name;
        var variant = HatsForHair.All.FirstOrDefault(hair => SkinNames.Read(hair.hairkey).Name == currentHair);
        if (variant != null) _outfitUI.HideItems(ItemType.Hat, variant.hats);
        else Log.Warning($"Nobody knows which hats go with {currentHair}: all are offered.");
    }

    void CompleteButtonPress()
    {
        if (isComplete) return;
        isComplete = true;
        _completeButton.Node.Require<ButtonShaker>().StopShake();
        _completeButton.Node.ScaleTo(0, 0.25f).With(Ease.InBack);
        doll.SaveSkin();
        doll.Front(false);
        DefaultHintService.Of(Node).CancelHint();
        OnPreAnimate?.Invoke();
        CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.FinishFitting);
        Run(Celebrate);
    }

    async Task Celebrate()
    {
        await Delay.Seconds(UntilCelebration);
        AdsManager.HideSmallBanner();
        OnStartAnimate?.Invoke();
        AudioController.PlaySound("sfx_great");
        ExclamationPlayer.Play(ExclamationType.SO_BEAUTIFULL);
        await Celebration();
        await GoToPhotoRoom();
    }

    /// <summary>Opens the photo room, unless the child is leaving the scene already.</summary>
    static async Task GoToPhotoRoom()
    {
        await Delay.Seconds(UntilPhotoRoom);
        if (SceneLoaderBase.GetTransitionHandler() is not SceneChange) SceneLoader.SwitchToScene(Scenes.PhotoRoom);
    }
}
