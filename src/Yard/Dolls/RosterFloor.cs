/*
 * Keeps the list of dolls standing in the hall and makes or removes them on request. Each new doll
 * gets a RosterDoll that points back here, through which it finds Roster; that property therefore
 * has to be set before a doll is dragged.
 */
namespace Yard.Dolls;

/// <summary>A minimal floor: dolls stand where they are put.</summary>
public sealed class RosterFloor : Component, IReceptionFloor
{
    readonly List<DollsSkinController> dolls = [];

    public TestDollList Roster { get; set; } = null!;

    public int MaxDollsInScene => 5;

    public IReadOnlyList<DollsSkinController> ActiveDollsInReception => dolls;

    public void SetDoll(int skinIndex, Vector2 place, bool byDrag, bool needInitialization, DollTypeBuy dollTypeBuy)
    {
        // A place that comes from a drag is first turned into world coordinates by the main
        // camera; other places are used as they are.
        var doll = Node.AddDoll(skinIndex, byDrag ? Camera.Main!.ToWorld(place) : place);
        doll.SetBuyDollType(dollTypeBuy);
        doll.Node.Add(new RosterDoll { Floor = this });
        dolls.Add(doll);
    }

    public void ShowPlaceFor(Vector2? feet) { }

    public void RemoveDoll(int skinIndex)
    {
        // An index with no doll on the floor changes nothing.
        if (dolls.Find(doll => doll.SkinIndex == skinIndex) is not { } leaving) return;
        dolls.Remove(leaving);
        leaving.Node.Destroy();
    }
}
