/*
 * Builds the wardrobe once and wires it up: board, doll on its stage, swimsuit slots, and the
 * controllers that open and close it. TestSwimsuitEquip gets the canvas to show and hide, and
 * EquipSwimsuitController gets the doll and the slots. The service for arriving dolls is handed to
 * the floor controller, which is cast and so must be a FloorIIIController.
 */
using Common.Characters.Fitting;
using Game.Reception.Hub;

namespace Game.Reception.Pool.Swimsuits;

/// <summary>The wardrobe with the swimsuits.</summary>
static class SwimsuitBuilding
{
    const int CanvasOrder = 45;
    const float SlotSize = 236, Step = 252;

    static readonly Vector2 board = new(1330, 860), stage = new(430, 690);
    static readonly Color dusk = Color.Hex("#0E4A6E");

    public static void AddSwimsuits(this Node root, ScriptsController scripts)
    {
        var canvas = root.AddCanvas("Swimsuits", CanvasOrder).Node;
        canvas.AddCurtain(dusk.WithAlpha(0.55f));
        var panel = canvas.AddImage("ui/panels/dialogue", size: board, name: "Swimsuit board").Node;
        var arch = panel.AddImage("ui/roster/stage-common", new(-400, 0), stage, name: "Stage");
        arch.TakesTouches = false;
        var doll = arch.Node.AddStage("Doll", new(0, -244)).AddDoll(-1, front: true, size: 0.63f);
        var photographer = panel.Add(new DollPhotographer());
        var skins = Swimwear.All;
        // Fills three columns row by row: i = 4 gives column 1, row 1, so (-30 + 252, 200 - 252) =
        // (222, -52). A third row would lie at y = -304, over the green button.
        for (var i = 0; i < skins.Count; i++) AddSlot(panel, photographer, skins[i], new(-30 + i % 3 * Step, 200 - i / 3 * Step));
        var controller = panel.Add(new EquipSwimsuitController
        {
            skinsController = doll,
            _itemsHolder = panel,
            _completeButton = panel.AddButton("ui/buttons/round-positive", "ui/symbols/ok", position: new(222, -276), name: "Wear it"),
        });
        // Going back counts as pressing the green button, and does nothing while no swimsuit is
        // set.
        panel.Add(new ClosesOnBack(controller.FinishEquip));
        // Sits on the root, not on the canvas that it switches off; otherwise it would be disabled
        // with the canvas and miss the call to open.
        var equip = root.Add(new TestSwimsuitEquip
        {
            swimsuitEquip = canvas, Board = panel, equipSwimSuitController = controller,
            ObjectsToHide = scripts.UIController
        });
        ((FloorIIIController)scripts.floorController)
            .dollsEquipFromSwimsuitService = scripts.Node.Add(new DollsIIIFloorEquipFromSwimsuitService { swimsuitEquip = equip });
    }

    static void AddSlot(Node panel, DollPhotographer photographer, string skin, Vector2 place)
    {
        var slot = panel.AddButton("ui/panels/slot-normal", position: place, size: new(SlotSize), name: Path.GetFileName(skin));
        var picture = photographer.AddPicture(slot, ItemType.Dress, skin);
        SelectedIconChanger.AddTo(slot);
        slot.Node.Add(new PulledChoice(slot.Node.Add(new SkinItemButton { ItemType = ItemType.Dress, Skin = skin }), picture));
    }
}
