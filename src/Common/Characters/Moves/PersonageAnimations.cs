/*
 * Holds the names from which PersonageAnimationController picks, so the controller decides when a
 * doll moves and this record decides with what. The length of a list matters. Where the controller
 * circles a list, a single name simply plays, while two or more start a routine that picks anew
 * after each round. An empty list leaves the current animation playing. A doll with other habits
 * gets its own set by initialising just the lists that differ.
 */
namespace Common.Characters.Moves;

/// <summary>What a doll on the floors can do: for each occasion the skeleton's animations among which it varies.</summary>
public sealed record PersonageAnimations
{
    /// <summary>
    /// Controllers use this one instance unless they are given another, so a changed array element
    /// would show in all those dolls. A copy made with "with" still shares the arrays that it
    /// doesn't replace.
    /// </summary>
    public static PersonageAnimations Usual { get; } = new();

    public string[] walkAnimations { get; init; } = ["walk_0", "walk_1"];
    public string[] idleAnimationsStay { get; init; } = ["idle_0", "idle_1", "idle_2", "idle_3"];
    public string[] idleAnimationsSits { get; init; } = ["sit_idle_0", "sit_idle_1", "sit_idle_2"];
    /// <summary>
    /// With two names a pick can hit the one that plays; it then goes on for another round instead
    /// of starting anew.
    /// </summary>
    public string[] idleAnimationsSitsOnSofa { get; init; } = ["sofa_idle_0", "sofa_idle_1"];
    /// <summary>
    /// Played once, without a loop; its length is the time that the controller waits before the
    /// sitting idles begin.
    /// </summary>
    public string[] sitStartAnimations { get; init; } = ["sit_down"];
    public string[] sitEndAnimations { get; init; } = ["get_up"];
    public string[] sitTalkAnimations { get; init; } = ["talk_sit_0", "talk_sit_1"];
    public string[] posingAnimation { get; init; } = ["pose_0", "pose_1", "pose_2"];

    /// <summary>The doll hangs from the player's finger, with the legs swinging to one side.</summary>
    public string[] dragToLeftAnimation { get; init; } = ["hang_right"];
    /// <summary>
    /// Chosen when the swing goes to the side that the doll faces: RIGHT with facing 1, or LEFT
    /// with facing -1. Just the first entry is read, so the list must not be empty.
    /// </summary>
    public string[] dragToRightAnimation { get; init; } = ["hang_left"];
    public string dragStayAnimation { get; init; } = "hang_still";

    public string[] drinkStandRtHandAnimations { get; init; } = ["drink_right"];
    public string[] drinkStandLfHandAnimations { get; init; } = ["drink_left"];
    public string[] drinkSitRtHandAnimations { get; init; } = ["drink_right_sit"];
    public string[] drinkSitLfHandAnimations { get; init; } = ["drink_left_sit"];
    public string[] drinkDrinksStandAnimations { get; init; } = ["straw"];
    public string[] drinkDrinksSitAnimations { get; init; } = ["straw_sit"];
    public string[] drinkFromDecanterStayAnimations { get; init; } = ["jug"];
    public string[] drinkFromDecanterSitAnimations { get; init; } = ["jug_sit"];
    public string[] cakeEatingStand { get; init; } = ["cake"];
    public string[] cakeEatingSit { get; init; } = ["cake_sit"];
    public string[] fanStandAnimations { get; init; } = ["fan"];
    public string[] fanSitAnimations { get; init; } = ["fan_sit"];
    public string[] magazineStandAnimations { get; init; } = ["magazine"];
    public string[] magazineSitAnimations { get; init; } = ["magazine_sit"];
    public string[] remoteTVStandAnimations { get; init; } = ["remote"];
    public string[] remoteTVSitAnimations { get; init; } = ["remote_sit"];

    /// <summary>The doll waits with an item in the hand.</summary>
    public string[] stayWithBaseItemAnimations { get; init; } = ["carry_still"];
    /// <summary>
    /// An item goes before the sofa: a sitting doll that holds one gets this list on either seat.
    /// </summary>
    public string[] sitWithBaseItemAnimations { get; init; } = ["carry_sit"];

    public string[] bikeAnimations { get; init; } = ["bike"];
    public string[] treadmillAnimations { get; init; } = ["treadmill"];
    public string[] stepAnimations { get; init; } = ["step"];
    public string[] trampolineAnimations { get; init; } = ["trampoline"];
    public string[] weightAnimations { get; init; } = ["weight"];
    public string[] dumbbellAnimations { get; init; } = ["dumbbell"];
    public string[] yogaAnimations { get; init; } = ["yoga"];
    public string[] ladderAnimations { get; init; } = ["ladder"];

    /// <summary>The animations of each <see cref="Feeling"/>, in its order.</summary>
    public string[] funAnimations { get; init; } = ["cheer", "no", "want", "wave", "laugh", "surprise", "sad", "jump", "dance_0",
        "dance_1", "dance_2"];
}
