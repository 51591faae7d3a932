/*
 * Plays the steps in which a tool is dragged onto a zone and then works without the child. After
 * the drag, two tasks run side by side: Work changes pot, tree and camera according to the tool's
 * type, while UseAndPutAway animates the tool and removes it. The step ends when both are done.
 */
using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>The child brings a tool to its place, where it works by itself: the bag of soil, the seed, the wire, the pliers.</summary>
sealed class DragToZoneInstrumentState(BonsaiStage stage, BonsaiInstrumentType type) : BonsaiState(stage)
{
    /// <summary>
    /// Several steps share this class, so the analytics step comes from the tool and not from Key.
    /// </summary>
    protected override Enum AnalyticsStep => BonsaiAnalyticsStateConverter.ConvertToAnalyticsStep(type);

    protected override async Task Play()
    {
        var tool = await Take(type);
        var zone = Stage.Pot.GetDragZoneForInstrument(type);
        if (tool.Node.Get<WireScissorsAnimator>() is { } pliers)
        {
            pliers.Way = Stage.Tree!.TrunkWay;
            // The zone moves to the second point of the trunk's way, so the place to aim at
            // follows the chosen tree. TrunkWay therefore needs at least two points.
            zone.Node.WorldPosition = pliers.Way[1];
        }
        await Until(Drag(tool.DragToZone, zone));
        Stage.Icons.SetInstrumentAsPassed(type);
        await Until(Task.WhenAll(Work(), UseAndPutAway(tool)));
    }

    async Task UseAndPutAway(BonsaiInstrument tool)
    {
        await Until(tool.Node.Require<DragNDropAnimator>().AnimateInteraction(Stage.Pot.Node.WorldPosition));
        // The camera starts back here but is awaited last, so it moves while the tool is put away.
        var view = Stage.Camera.ReturnToDefaultParams();
        // Seed and wire vanish at once; the other tools slide off the table, which takes time and
        // is awaited.
        if (type is BonsaiInstrumentType.Seed or BonsaiInstrumentType.Wire) BonsaiInstrumentsProvider.DisappearInstrument(tool);
        else await Until(Stage.Tools.HideInstrument(tool));
        await Until(view);
    }

    /// <summary>Lets pot and tree react to the tool's work.</summary>
    Task Work()
    {
        switch (type)
        {
            case BonsaiInstrumentType.SoilPack:
                Stage.Sounds.Play("bonsai-soil");
                return Task.WhenAll(Stage.Pot.FillPotWithSoil(1), Stage.Camera.Show(BonsaiCameraService.SoilFillUp));
            case BonsaiInstrumentType.Seed:
                return Task.WhenAll(Stage.Pot.SeedAppear(), Stage.Camera.Show(BonsaiCameraService.SeedPutIn));
            case BonsaiInstrumentType.Wire:
                Stage.Sounds.Play("bonsai-wire");
                return Task.WhenAll(Stage.Tree!.SetBonsaiWired(), Stage.Camera.Show(BonsaiCameraService.WireUp));
            case BonsaiInstrumentType.ScissorsWire:
                return CutWire();
            default:
                // Reached by tools that other states handle, such as the shovel or the watering
                // can.
                throw new ArgumentOutOfRangeException(nameof(type), $"Instrument {type} do not belong to DragNDrop!");
        }
    }

    /// <summary>
    /// The camera move is started first and awaited last, so it overlaps the cutting. The sound
    /// begins after 1 second and lasts until the tree is unwired; if the step is left during that
    /// second, Until throws and the sound never starts.
    /// </summary>
    async Task CutWire()
    {
        const float firstCut = 1;
        var view = Stage.Camera.Show(BonsaiCameraService.Unwire);
        await Until(Delay.Seconds(firstCut));
        Stage.Sounds.Play("bonsai-pliers", true);
        await Stage.Tree!.SetBonsaiUnwired();
        Stage.Sounds.Play("bonsai-pliers", false);
        await view;
    }
}
