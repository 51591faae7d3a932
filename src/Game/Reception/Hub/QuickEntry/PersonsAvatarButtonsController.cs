/*
 * Makes a fixed set of face buttons once and refills them from the floor's list of dolls at each
 * opening. A pressed face hands its doll's skin index straight to the quick scene loader. The
 * owner takes the row for open while its node is active, so ShowGO and HideGO work through that
 * state.
 */
namespace Game.Reception.Hub.QuickEntry;

/// <summary>The row of faces, one for each doll that is in the hall when the row opens.</summary>
public sealed class PersonsAvatarButtonsController : Component
{
    const float Size = 150, Step = 164, Rim = 16;

    Frame plate = null!;

    public static event Action? OnShowButtons;

    public required IReadOnlyList<PersonAvatarButton> personAvatarButtons { get; init; }
    public required QuickSceneLoader quickSceneLoader { get; init; }

    public static PersonsAvatarButtonsController AddTo(Node canvas, Vector2 place, int count, QuickSceneLoader loader)
    {
        var row = canvas.AddFrame("Who plays", place, new(Size), At.BottomLeft).Node;
        var plate = row.AddFrame("Plate", new(-Size / 2 - Rim, 0));
        plate.Pivot = At.Left;
        plate.Node.Add(new FrameMask { Radius = Size / 2 + Rim });
        plate.Node.Add(new Image { Tint = Color.White.WithAlpha(0.8f) }); // the plate keeps touches between the faces from the floor
        // The query is lazy and adds nodes as it runs, so it may be enumerated only once; a second
        // pass would add more buttons.
        var faces = Enumerable.Range(0, count).Select(index =>
        {
            var button = row.AddButton("ui/buttons/round-primary", position: new(index * Step, 0), size: new(Size, Size * 1.07f),
                name: $"Player {index + 1}");
            return new PersonAvatarButton(button, button.Face!.Node.AddAvatar(SkinVariant.Default, size: Size * 0.75f));
        });
        return row.Add(new PersonsAvatarButtonsController { plate = plate, personAvatarButtons = [.. faces], quickSceneLoader = loader });
    }

    protected override void OnCreate()
    {
        foreach (var button in personAvatarButtons) button.OnClicked += quickSceneLoader.LoadScene;
    }

    public void ShowGO()
    {
        OnShowButtons?.Invoke();
        var dolls = ScriptsController.Instance!.floorController.ActiveDollsInReception;
        for (var i = 0; i < personAvatarButtons.Count; i++) personAvatarButtons[i].Show(i < dolls.Count ? dolls[i].SkinIndex : null);
        // The plate starts 91 left of the first face's middle; three dolls give 3 * 164 - 164 +
        // 150 + 32 = 510, which ends 16 beyond the last face.
        plate.Size = new(Math.Min(dolls.Count, personAvatarButtons.Count) * Step - Step + Size + 2 * Rim, Size + 2 * Rim);
        // For an empty hall the width would still come to 18, so the plate is hidden, though the
        // row counts as open.
        plate.Node.Active = dolls.Count > 0;
        Node.Active = true;
    }

    public void HideGO() => Node.Active = false;
}
