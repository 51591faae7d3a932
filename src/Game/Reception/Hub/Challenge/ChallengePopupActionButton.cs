/*
 * Turns a press on one of the popup's buttons into a scene change. With a rival waiting, OnClick
 * goes straight to Proceed; without one, a rewarded advert comes between and calls Proceed or
 * Failed.
 */
namespace Game.Reception.Hub.Challenge;

/// <summary>Begins the show: against the waiting rival, or, after an advert, against anybody.</summary>
public sealed class ChallengePopupActionButton : Component
{
    public required Button _button { get; init; }
    public ChallengePopupDollsPresenter? _popupPresenter { get; init; }

    public Action? _onProceed { get; init; }
    public Action? _onFailed { get; init; }

    public bool _loadSceneOnProceed { get; init; } = true;
    public Scenes _targetScene { get; init; } = Scenes.FashionShow;
    public bool _useEmptyScene { get; init; }
    public bool _closePopupOnProceed { get; init; } = true;

    protected override void OnEnable() => _button.Clicked += OnClick;

    protected override void OnDisable() => _button.Clicked -= OnClick;

    public void OnClick()
    {
        // Set on both paths before the branch, so a press without a waiting rival overwrites an
        // earlier true with false.
        ChallengeSessionData.SetUseSavedEnemyOutfitNextGame(ChallengeSessionData.IsChallengeActive);
        if (ChallengeSessionData.IsChallengeActive) Proceed();
        else AdsManager.ShowRewardedAd(Proceed, Failed);
    }

    public void Proceed()
    {
        // While a scene is loading, a further call leaves the popup, the stored previous scene and
        // _onProceed untouched.
        if (SceneLoaderBase.IsLoadingLevel()) return;
        if (_closePopupOnProceed) _popupPresenter?.HideChallengePopup();
        if (_loadSceneOnProceed)
        {
            ChallengeSessionData.SetPreviousScene(SceneLoader.GetCurrentScene());
            if (_useEmptyScene) SceneLoaderBase.SwitchViaEmpty(_targetScene.ToString());
            else ScriptsController.Instance!.floorController.GoAside(_targetScene);
        }
        _onProceed?.Invoke();
    }

    public void Failed() => _onFailed?.Invoke();
}
