using Game.MiniGames.Salon.Nails.Hand;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>The part that shows the whole hand between two nails: the questions to the child, and the choice of the next nail.</summary>
sealed partial class PaintSceneController
{
    /// <summary>Offers to copy the look to all nails that are still bare. Nobody is asked if there is nothing to copy, or no bare nail.</summary>
    IEnumerator AskForAll()
    {
        yield return Wait.Seconds(1);
        var look = painted[nailId];
        if (look == null || !painted.Contains(null))
        {
            OfferNails();
            yield break;
        }
        ApplyForAll.Show([.. painted.Select(own => own ?? look)], all =>
        {
            if (all)
            {
                DisplayAll(look);
                screensaver.RewriteSpritesDataForSkeletal(nailId);
            }
            OfferNails();
        });
        Hints.StartTapHint(ApplyForAll.Yes);
    }

    /// <summary>Lets the child go on with any nail. The hand points at a bare one, and at last at the button that ends the game.</summary>
    void OfferNails()
    {
        CreateArrows();
        Hints.StartTapHint(hand.listNails.FirstOrDefault(nail => nail.Painted == null)?.Node ?? Finish.Node);
    }

    void ShowHandElements(bool show)
    {
        ClearButton.Active = show;
        ThinBannerComponent.Instance?.IsEnabled = show;
        if (show) Finish.Show();
        else Finish.Hide();
    }

    /// <summary>Gives a look to all bare nails, or makes all of them bare.</summary>
    void DisplayAll(Picture? look)
    {
        AudioController.PlaySound("sfx_all_nails");
        Nail[] changed = [.. hand.listNails.Where(one => look == null || one.Painted == null)];
        foreach (var one in changed) Particles.Show(Effects.Stars, one.Node.WorldPosition);
        Put(look, changed.Select(one => one.ID));
    }

    /// <summary>
    /// Puts a look on nails, and saves their pictures under names such as "3_Nail_2". The doll keeps their colours, even if the child leaves.
    /// </summary>
    void Put(Picture? look, params IEnumerable<int> nails)
    {
        int[] changed = [.. nails.Where(id => look != painted[id])];
        foreach (var id in changed) painted[id] = hand.listNails[id].Painted = look;
        string[] names = [.. changed.Select(screensaver.ScreenShotName)];
        if (MainGameController.Instance is { } main)
        {
            var polish = NailPolish.Of(main.currentDollSkin);
            Array.Resize(ref polish, painted.Length);
            foreach (var id in changed) polish[id] = MainColour(look);
            NailPolish.Save(main.currentDollSkin, polish);
        }
        if (look != null) SavedPicture.Save(names, look);
        else foreach (var name in names) SavedPicture.Delete(name);
    }

    /// <summary>Asks whether all nails are to become bare again, and clears them if so.</summary>
    public void AskToClear()
    {
        if (State != PaintSceneSate.STATE_CHOOSING || IsBusy || isOver) return;
        question?.Stop();
        ApplyForAll.Hide();
        ClearAll.Show(new Picture?[painted.Length], clear =>
        {
            if (clear) DisplayAll(null);
            OfferNails();
        });
        Hints.StartTapHint(ClearAll.No);
    }

    void CreateArrows()
    {
        if (arrows.Count == 0) arrows = Arrow.PointAt(hand, OpenNail);
    }

    void DestroyArrows()
    {
        foreach (var arrow in arrows) arrow.Node.Parent!.Destroy();
        arrows = [];
    }

    void OpenNail(int id)
    {
        // No nail can be picked while the question is open.
        if (State != PaintSceneSate.STATE_CHOOSING || isOver || arrows.Count == 0 || ClearAll.IsOpen) return;
        State = PaintSceneSate.STATE_PAINTING;
        AudioController.PlaySound("whoosh");
        nailId = id;
        if (MainGameController.Instance is { } main) main.nailId = id;
        question?.Stop();
        Hints.CancelHint();
        DestroyArrows();
        ShowHandElements(false);
        Run(ZoomToNail);
    }
}
