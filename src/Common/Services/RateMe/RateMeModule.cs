namespace Common.Services;

/// <summary>
/// Asks players on a phone how they like the game. Many stars lead to a review in the store. After one good answer, two bad ones or three
/// refusals, the question doesn't come again.
/// </summary>
public static class RateMeModule
{
    const string Closed = "RateMeModule:closed", Negative = "RateMeModule:negative", Positive = "RateMeModule:positive";
    const string PanelTemplate = "RateMeCanvas";
    const int blockDialogAfterNegativeReviewLimit = 2, blockDialogAfterCloseLimit = 3;
    const float SecondsToReview = 1, UsualInterval = 60;

    static SafeEvent<Action<bool>>? closeDialogue;
    static DialogState dialogState;
    static Node? rate_me_panel;
    static Routine? delayToAutoReciew;
    static double lastDialogTime;
    static bool positive;

    /// <summary>Whether the question shows in a scene of its own, or as a panel over the present one.</summary>
    public enum DialogState { Hide, ShowWithScene, ShowPrefabOnly }

    /// <summary>The question was closed. True after a good answer.</summary>
    public static event Action<bool> OnCloseDialogue { add => closeDialogue += value; remove => closeDialogue -= value; }

    /// <summary>Seconds for which <see cref="CanShow"/> refuses after a question.</summary>
    public static float DialogInterval { get; set; } = UsualInterval;

    public static bool IsVisible => dialogState != DialogState.Hide;

    /// <summary>Whether an answer is still wanted.</summary>
    public static bool IsValidEvaluation => Preferences.GetInt(Positive) <= 0 &&
        Preferences.GetInt(Negative) < blockDialogAfterNegativeReviewLimit && Preferences.GetInt(Closed) < blockDialogAfterCloseLimit;

    public static bool CanShow(double time) => NetworkReachabilityHandler.IsReachable && time > lastDialogTime && IsValidEvaluation;

    public static bool ShowDialogue(bool show, bool ignoreDelay = false, bool withScene = false)
    {
        if (!show) return SetDialogueState(DialogState.Hide);
        return (ignoreDelay || CanShow(Time.Now)) && SetDialogueState(withScene ? DialogState.ShowWithScene : DialogState.ShowPrefabOnly);
    }

    /// <returns>Whether the question shows now.</returns>
    public static bool SetDialogueState(DialogState state)
    {
        if (!Phone.IsOn) return false;
        if (state == DialogState.Hide)
        {
            if (IsVisible) lastDialogTime = Time.Now + DialogInterval;
            rate_me_panel?.Destroy();
            rate_me_panel = null;
        }
        else positive = false;
        if (state == DialogState.ShowPrefabOnly && (rate_me_panel ??= Templates.Make(PanelTemplate)) is { Parent: null } made)
            ServiceContainer.InstantiateUI(made, add_beginning: true);
        dialogState = state;
        return state != DialogState.Hide;
    }

    /// <summary>Opens the store's own question at once, without the game's.</summary>
    public static void RateApplication() => InAppReview.Launch();

    /// <summary>Handles a tap on a star. A good answer is sent by itself after a moment, for children who look for no button.</summary>
    internal static void OnRateStarClicked(bool isPositive)
    {
        positive = isPositive;
        delayToAutoReciew?.Stop();
        delayToAutoReciew = positive ? DelayedCallHandler.DelayedCall(OnRateButtonClicked, SecondsToReview) : null;
    }

    internal static void OnRateButtonClicked()
    {
        delayToAutoReciew?.Stop();
        delayToAutoReciew = null;
        Count(positive ? Positive : Negative);
        if (positive) InAppReview.Launch(OnReviewCompleted);
        else OnReviewCompleted();
    }

    internal static void OnDialogClosed()
    {
        if (positive)
        {
            OnRateButtonClicked();
            return;
        }
        Count(Closed);
        OnReviewCompleted();
    }

    static void Count(string answer)
    {
        Preferences.SetInt(answer, Preferences.GetInt(answer) + 1);
        NextFrameCall.SavePrefs();
    }

    /// <summary>
    /// Closes the question. If its scene wasn't opened by <see cref="SetDialogueState"/>, the game returns to its first scene.
    /// </summary>
    static void OnReviewCompleted()
    {
        var isAlone = dialogState == DialogState.Hide;
        SetDialogueState(DialogState.Hide);
        closeDialogue.Invoke(positive);
        if (isAlone) SceneLoaderBase.SwithToFirstScene();
    }
}
