using static Ovra.Languages;

namespace Ovra;

public sealed partial class WarningPanel
{
    static bool IsRussian => LocalizationManager.GetLanguage() == Language.Russian;

    static string PleaseWait => LocalizationManager.GetLanguage() switch
    {
        Language.Arabic => "ارجوك انتظر",
        Language.Chinese => "请耐心等待",
        Language.French => "S'il vous plaît, attendez",
        Language.German => "Warten Sie mal",
        Language.Italian => "Attendere prego",
        Language.Polish => "Proszę czekać",
        Language.Portuguese => "Por favor aguarde",
        Language.Russian => "Пожалуйста, подождите",
        Language.Spanish => "Por favor espera",
        _ => "Please wait",
    };

    /// <summary>
    /// Asks the player to update the game. Accepting opens the store's page; on a desktop, which has none, it just closes the panel.
    /// </summary>
    public static WarningPanel ShowUpdateApplication() => Show(layer_above_fade: true)
        .SetTitle(IsRussian ? "Вышло важное обновление!" : "Update is available!")
        .SetMessage(IsRussian ? "Пожалуйста, обновите игру!" : "Please update!")
        .OnAccept(InAppReview.OpenBrowser);

    /// <summary>Asks the player to try again later. A panel that is already open stays as it is.</summary>
    public static WarningPanel ShowWarningTryLater(bool layer_above_fade = true, bool isOrderedView = true) => Instance ?? Show(
        IsRussian ? "Ой, что-то сломалось. Пожалуйста, повторите попытку позже." : "Oh, something broken. Please try again later.",
        layer_above_fade, isOrderedView);

    public static WarningPanel ShowPleaseWait(bool layer_above_fade = true, bool externalLink = true) =>
        Show(PleaseWait, layer_above_fade, externalLink).SetEndlessProgress().OnFadeClick();

    public static WarningPanel ShowNoConnection(bool layer_above_fade = true, bool isOrderedView = true) =>
        Show(layer_above_fade, isOrderedView).SetImage(Picture.Load("ui/panels/no-internet"), isBlinking: true);
}
