using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;
using static Game.MiniGames.Salon.Nails.Paint.NailKit;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>The part that gives the child what it picks from the panels: colours, stencils, stickers, stones and the sponge.</summary>
sealed partial class PaintSceneController
{
    void OpenCategory(int category)
    {
        lesson.StopTutorial();
        paint.FinishProcess();
        HideSponge();
        Palette.Show(false);
        var shelf = (Shelf)category;
        frames.SetStyle(shelf switch
        {
            Shelf.Stencils => NailStyle.TRAFARET,
            Shelf.Stickers => NailStyle.STICKER,
            Shelf.Stones => NailStyle.STONES,
            _ => null,
        });
        PaintingState = StateOf(shelf, 0);
        Advise(shelf);
    }

    /// <summary>What the hand points at when the open category has done its part: the stickers, and then the green button.</summary>
    Node Next => bar.WasOpened((int)Shelf.Stickers) ? bar.Apply.Node : bar.Buttons[(int)Shelf.Stickers].Node;

    /// <summary>Shows the next good thing to do while a category is open.</summary>
    void Advise(Shelf shelf)
    {
        var lacksStencil = shelf == Shelf.Stencils && !frames.HasStencil;
        if (lacksStencil) ShowStencils();
        if (lacksStencil || (shelf is Shelf.Stickers or Shelf.Stones && frames.HasRoom))
        {
            lesson.StartTutorial(2);
            Hints.StartTapHint(bar.Panels[(int)shelf].SelectButtons[0].Node);
        }
        else if (!nail!.IsClear) Hints.StartTapHint(Next); // more paint would cover the nail's look
        else if (shelf == Shelf.Tools) Hints.StartTapHint(bar.Buttons[(int)Shelf.Polish].Node); // there is nothing to wipe yet
        else Hints.StartPathHint(overTheNail, 3);
    }

    void Choose(int category, int item)
    {
        if (nail == null) return;
        lesson.StopTutorial();
        var shelf = (Shelf)category;
        PaintingState = StateOf(shelf, item);
        HideSponge();
        if (ToolFor(PaintingState, () => sponge?.IsHeld == true) is { } tool) Take(tool, shelf, item);
        else if (shelf == Shelf.Stencils) LayStencil(item);
        else LaySticker(shelf, item);
    }

    void Take(APaintProcess tool, Shelf shelf, int item)
    {
        if (tool is StarsNailPolishing or StarsSpray) ((Stamping)tool).Stamped += nail!.AddGlitter;
        paint.SetProcess(tool);
        Palette.Show(item == NailKit.Palette);
        if (item == NailKit.Palette) paint.SetColor(Palette.TargetColor);
        else if (ColourOf(shelf, item) is { } colour) paint.SetColor(colour);
        paint.SetMaterial(PatternOf(item));
        if (PaintingState == PaintingState.CLEANER) ShowSponge();
    }

    void LayStencil(int item)
    {
        if (ColourOf(Shelf.Stencils, item) is { } colour)
        {
            frames.OnSetStickersColor(colour);
            if (colour != Color.White) TintStencils(colour); // a white one couldn't be seen on the panel
        }
        else frames.SetStencil(PictureOf(Shelf.Stencils, item));
        Advise(Shelf.Stencils);
    }

    /// <summary>Shows all stencils on the panel in the colour that they will have.</summary>
    void TintStencils(Color colour)
    {
        foreach (var button in bar.Panels[(int)Shelf.Stencils].SelectButtons)
            if (ColourOf(Shelf.Stencils, button.Id) == null) button.Node.Find("Picture")!.Require<Image>().Tint = colour;
    }

    /// <summary>Brings the stencils into view, because the colours below them alone don't show on the nail.</summary>
    void ShowStencils()
    {
        var first = bar.Panels[(int)Shelf.Stencils].SelectButtons[0].Node;
        first.GetInParents<ScrollView>()!.ScrollTo(first);
        Pointer.SeesAnew();
    }

    void LaySticker(Shelf shelf, int item)
    {
        var place = bar.Panels[(int)shelf].DroppedAt is { } finger ? Camera.Main!.ToWorld(finger) : (Vector2?)null;
        if (!frames.SpawnSticker(PictureOf(shelf, item), shelf == Shelf.Stickers ? NailStyle.STICKER : NailStyle.STONES, place))
        {
            AudioController.PlaySound("sfx_button_wrong");
            frames.TargetItem?.Node.PunchRotation(14, 0.5f, 6);
            return;
        }
        var sticker = frames.TargetItem!.Node.WorldPosition;
        nail!.AddGlitter(sticker);
        if (shelf == Shelf.Stickers) Teach(3, () => Hints.StartPathHint([sticker, sticker + new Vector2(0.9f, -1.2f)], 1.4f));
        else Hints.StartTapHint(Next);
    }

    /// <summary>Shows the sponge beside the magnifier. It comes to the finger wherever the nail is rubbed.</summary>
    void ShowSponge()
    {
        var node = Art.Put(Node.Scene!.Root, "sponge", new(-3.4f, -3.9f), order: 97).Node;
        node.Scale = new(0.9f);
        node.Add(new CircleCollider(1.7f) { IsTrigger = true });
        (node.Layer, node.Tag) = (APaintProcessController.Layer, APaintProcessController.Sponge);
        sponge = node.Add(new Sponge { ComesToFinger = true, IsChosen = true });
        node.PunchScale(0.3f, 0.5f, 4);
    }

    void HideSponge()
    {
        sponge?.Node.Destroy();
        sponge = null;
    }
}
