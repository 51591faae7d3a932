using Game.MiniGames.Salon.Nails.Hand;
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Lets the child rub the cream in with a mitt, until the skin is smooth, and then pick a nail to paint.</summary>
sealed class RubCream(PrepareTable table) : PrepareStage(table, PrepareProcess.SMUDGE, lesson: 4)
{
    protected override async Task Work()
    {
        var root = Table.Hand.Node.Scene!.Root;
        root.Find("CremaSplash")?.Destroy();
        var film = Art.Put(root, "cream-film", PrepareTable.Cream, order: 12);
        film.Node.Name = "CremaSmudge";
        var cream = film.Node.Add<PaintingTexture>();
        cream.CreateNewTexture();
        var mitt = Art.Put(root, "mitt", PrepareTable.Cream + new Vector2(4.2f, -0.4f), order: 30)
            .Node.Add(new Sponge { ComesToFinger = true });
        mitt.Node.PunchScale(0.2f, 0.5f, 3);
        if (Pointer.IsDown && !Pointer.IsOnInterface) mitt.Take(); // the finger that burst the blob goes on rubbing
        var rubbing = film.Node.Add(new RubProcessModel(cream, RubKind.Clean, 105, "sfx_rub_cream_indicator"));
        await Fill(rubbing, changed: ShowProgress);
        Particles.Show(Effects.Stars, mitt.Node.WorldPosition);
        film.Node.Destroy();
        mitt.Enabled = false;
        await mitt.Node.ScaleTo(0, 0.25f);
        mitt.Node.Destroy();
        UI?.ShowRecipePanel(false);
        await Table.Camera.MoveByPresetAsync(View);
        await PickNail();
    }

    /// <summary>Lets the child pick the first nail to paint, by a tap on the nail or on its arrow.</summary>
    async Task PickNail()
    {
        int? picked = null;
        void Pick(int id) => picked ??= id;
        foreach (var nail in Table.Hand.listNails)
        {
            nail.tapOn += tapped => Pick(tapped.ID);
            Particles.Show(Effects.Stars, nail.Node.WorldPosition);
        }
        Arrow.PointAt(Table.Hand, Pick);
        Hints.StartTapHint(Table.Hand.listNails[1].Node.WorldPosition);
        await Delay.Until(() => picked != null);
        if (MainGameController.Instance is { } game) game.nailId = picked!.Value;
    }
}
