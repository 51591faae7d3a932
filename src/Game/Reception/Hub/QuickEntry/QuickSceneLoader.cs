/*
 * Looks the doll up again when its face is pressed, and does nothing if it has left the hall
 * meanwhile.
 */
namespace Game.Reception.Hub.QuickEntry;

/// <summary>Sends a doll of the hall into one cabinet.</summary>
public sealed class QuickSceneLoader
{
    public required CabinetType nextCabinetType { get; set; }

    public void LoadScene(int idAvatar)
    {
        var floor = ScriptsController.Instance!.floorController;
        if (floor.GetDollInReceptionByIndex(idAvatar) is not { } doll) return;
        // Unlocked first, so that SetNextCabinet can make this doll the served one.
        MainGameController.Instance!.setDollDataLocked = false;
        floor.SetNextCabinet(nextCabinetType, doll.SkinIndex, doll.SwimsuitSkin);
    }
}
