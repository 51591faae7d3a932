namespace Game.Reception.Dolls;

/// <summary>Where a doll on a floor is.</summary>
public enum Whereabouts
{
    /// <summary>The doll stands or walks about.</summary>
    OnFloor,

    /// <summary>The doll walks to a place that it has found by itself, and that is kept for it.</summary>
    OnItsWay,

    /// <summary>The doll is on a place, such as a chair, the pool or the elevator.</summary>
    AtPlace,

    /// <summary>The doll gets off a place, which others may take already.</summary>
    GettingOff,

    /// <summary>The player carries the doll.</summary>
    InHand,
}

/// <summary>What a doll on a floor is busy with.</summary>
public enum Occupation
{
    Nothing,
    UsesThing,

    /// <summary>The doll holds a thing and goes on with what it did.</summary>
    CarriesThing,

    /// <summary>The doll talks with somebody whom it has addressed.</summary>
    BeganTalk,

    /// <summary>The doll talks with somebody who has addressed it.</summary>
    JoinedTalk,
}

/// <summary>The part of a doll that tells its state: where it is, and what it is busy with. All else is derived from the two.</summary>
public sealed partial class PersonageController
{
    /// <summary>Changes in <see cref="PersonageActivity"/>, which gets on places and off again.</summary>
    public Whereabouts Where => ActivityComponent.Where;

    /// <summary>Changes when the doll gets or loses a thing, and when a conversation begins or ends.</summary>
    public Occupation Doing { get; private set; }

    /// <summary>True while the doll is on its way to a place that it found by itself.</summary>
    public bool GoOnTakerFromRaycast => Where == Whereabouts.OnItsWay;

    /// <summary>True from the moment in which a place is the doll's until the doll is back on the floor.</summary>
    public bool IsOnTaker => Where is Whereabouts.OnItsWay or Whereabouts.AtPlace or Whereabouts.GettingOff;

    public bool IsOnElevator => GetCurrentTaker() is { TakerType: TakerType.ELEVATOR };

    public bool IsOnDraging => Where == Whereabouts.InHand;

    /// <summary>True while the doll has a thing.</summary>
    public bool IsPlayActivity => Doing is Occupation.UsesThing or Occupation.CarriesThing;

    /// <summary>True while the doll holds a thing and does something else.</summary>
    public bool IsHasBackgroundActivity => Doing == Occupation.CarriesThing;

    public bool IsOnDialog => Doing is Occupation.BeganTalk or Occupation.JoinedTalk;

    public bool IsHeDialogStarted => Doing == Occupation.BeganTalk;

    /// <summary>
    /// True while the doll strolls about and is busy with nobody and nothing, nor about to take the place it was put on or a thing for which
    /// it wishes.
    /// </summary>
    public bool IsFreeToTalk => Where == Whereabouts.OnFloor && Doing == Occupation.Nothing && ActivityComponent.Goal == null
        && awaited == null
        && MovementController is { IsCanMove: true, IsGoingOnSwimsuitPosition: false };
}
