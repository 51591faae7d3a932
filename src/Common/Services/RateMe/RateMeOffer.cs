/*
 * Init-time registration adds a new offer each time the phone mode begins, and that offer carries
 * its own count of finished games. CanBeShown raises the count and agrees only when it stands at 2
 * or 4. OnShow then opens the dialogue and waits for its closing, which ends the offer through
 * OnCloseDialog. The count is never set back, so an offer stays silent after 4.
 */
using System.Text;

namespace Common.Services;

/// <summary>Leads from a finished game to the <c>RateMeScene</c>, after the second and the fourth game of a run.</summary>
public sealed class RateMeOffer : SceneOfferBase
{
    static readonly HashSet<string> rate_me_after_end =
    [
        .. new[]
        {
            Scenes.Makeup, Scenes.IterationBarber, Scenes.CreateCloth, Scenes.Paint, Scenes.PhotoRoom, Scenes.AccessoryCreation,
            Scenes.SwimmingCompetition,
            Scenes.WaterAerobics, Scenes.WaterVolleyball, Scenes.AirHockey, Scenes.Pinball, Scenes.Pachinko, Scenes.Sauna,
            Scenes.FallingBlocks,
            Scenes.HealthyBar, Scenes.ConnectPair,
        }.Select(scene => scene.ToString()),
    ];

    int rate_us_counter;

    public RateMeOffer() => allowOnSameScene = true;

    public override int priority => 50;
    public override bool type => true;
    public override bool IsValid => Phone.IsOn;
    public override bool IsEmpty => !Phone.IsOn || base.IsEmpty;
    public override string OfferScene => nameof(Scenes.RateMeScene);
    public override IReadOnlyCollection<string> ScenesList => rate_me_after_end;

    /// <summary>Registers the offer at start-up.</summary>
    internal static void Prepare() => Phone.OnBegan += () => SceneLoaderBase.AddOffer(new RateMeOffer());

    /// <summary>Counts a finished game and decides whether the question comes. The barber's game counts even without a network.</summary>
    public override bool CanBeShown(string current_scene)
    {
        if (current_scene == nameof(Scenes.IterationBarber))
        {
            // The flag is cleared as soon as it is read, so that one finished game can't count
            // twice. Without the flag nothing is counted.
            if (MainGameController.Instance is not { barberSceneFinished: true } game) return false;
            game.barberSceneFinished = false;
            // Raised before IsWanted is asked. If this is the second game and the network is away,
            // the count still becomes 2, no question comes, and the next chance is at 4.
            rate_us_counter++;
            return IsWanted(current_scene) && rate_us_counter is 2 or 4;
        }
        // The count rises only if IsWanted agrees, because && stops at false: a game that ends
        // offline leaves a count of 1 as it is.
        return IsWanted(current_scene) && ++rate_us_counter is 2 or 4;
    }

    bool IsWanted(string current_scene)
    {
        if (RateMeModule.IsValidEvaluation) return NetworkReachabilityHandler.IsReachable && base.CanBeShown(current_scene);
        OvraDebug.SceneLoader.Warning("Rate me dialogue display limits exceeded. Clear Player prefs to reset limits.");
        return false;
    }

    protected override OfferReply OnShow(string current_scene)
    {
        if (!RateMeModule.SetDialogueState(RateMeModule.DialogState.ShowWithScene)) return OfferReply.Skipped;
        RateMeModule.OnCloseDialogue += OnCloseDialog;
        return OfferReply.ShownNoAds;
    }

    void OnCloseDialog(bool positive)
    {
        // The event is static, so a handler left here would complete this offer again when a later
        // dialogue closes.
        RateMeModule.OnCloseDialogue -= OnCloseDialog;
        OnComplete();
    }

    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo)]
    public static void AddRateMeInfoToHiddenMenu(StringBuilder text)
    {
        // Only read for its settings and never registered, so no game is counted by it.
        var offer = new RateMeOffer();
        text.Append("Rate Me ").Append(offer.IsEmpty
            ? "is <b>disabled!</b>\n"
            : $"after: <b>{string.Concat(offer.ScenesList.Select(scene => scene + " "))}</b>scenes. "
                + $"With interval: <b>{(int)offer.Interval("")}</b> sec\n");
    }
}
