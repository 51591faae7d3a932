/*
 * Files the nails one after another in the order of the list, with a single file that is brought
 * once. For each nail the hand turns, a drop zone and a SprinkleProcessModel are put on the nail,
 * and Fill reports the growing share, which drives shine, dust and sound. Afterwards the hand goes
 * back.
 */
namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>
/// Lets the child file each nail until it shines. The nail comes to the middle for that. If the file is lifted, the progress stays.
/// </summary>
sealed class FileNails(PrepareTable table) : PrepareStage(table, PrepareProcess.POLISH, lesson: 1)
{
    const float Seconds = 1.28f;

    static readonly Vector2 workPlace = new(-0.6f, 1.8f);

    static readonly ParticleEffect dust = Effects.Puff with { Colors = [Color.Hex("#FFF1F4")], Size = (0.3f, 0.6f) };

    protected override async Task Work()
    {
        Table.Tray.ShowTray(false);
        await Table.Hand.RotateHand(0, workPlace);
        var file = (await Bring(0)).Require<DragToZone>();
        var home = file.Node.WorldPosition;
        foreach (var nail in Table.Hand.listNails)
        {
            // The first nail was already turned to the work place before the file was brought.
            if (nail.ID > 0) await Table.Hand.RotateHand(nail.ID, workPlace);
            Mark(nail.Node);
            var place = DragZoneObject.AddTo(nail.Node, default, new CircleCollider(3.4f));
            var filing = nail.Node.Add(new SprinkleProcessModel(file, place, 1 / Seconds));
            filing.OnStartedMix += Unmark;
            filing.OnEndedMix += () => AudioController.StopSound("sfx_overwrite_nails", StreamGroup.FX);
            var shown = 0f;
            await Fill(filing, changed: share =>
            {
                nail.Shine(share);
                // The shine follows each report, but dust and sound come only after another 0.12
                // of progress: after a puff at 0.3, the next comes from 0.42 on.
                if (share < shown) return;
                shown = share + 0.12f;
                Particles.Show(dust, nail.Node.WorldPosition);
                AudioController.PlayUnlessPlaying("sfx_overwrite_nails");
            });
            Particles.Show(Effects.Stars, nail.Node.WorldPosition);
            ShowProgress((nail.ID + 1) / 5f);
            file.Node.MoveTo(home, 0.3f);
        }
        await Table.Hand.BackHand();
    }

    public override Task Skip()
    {
        foreach (var nail in Table.Hand.listNails) nail.Shine(1);
        return Task.CompletedTask;
    }
}
