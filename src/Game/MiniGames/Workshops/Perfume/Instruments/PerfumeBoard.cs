/*
 * Keeps the free places as a queue and the planted flowers as a list. AddTo queues one drop zone
 * for each place; AddFlower takes the front one, so NextPlace then gives the following one.
 * HasFreeFlowerPoints must be true before NextPlace or AddFlower is used, as both throw on an
 * empty queue. A place is never given back.
 */
namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The board with places for the flowers. They are filled from the left, wherever a flower touches the board.</summary>
sealed class PerfumeBoard : Component
{
    readonly Queue<DragZoneObject> free = [];
    readonly List<PerfumeFlower> flowers = [];

    public IReadOnlyList<PerfumeFlower> Flowers => flowers;

    public bool HasFreeFlowerPoints => free.Count > 0;

    /// <summary>The next free place. Its area is the whole board.</summary>
    public DragZoneObject NextPlace => free.Peek();

    public static PerfumeBoard AddTo(Node bench)
    {
        var art = PerfumesCreationScene.Art;
        var node = bench.Add("Board", PerfumeInstrumentsPositions.BoardHidePosition);
        art.Put(node, "board", order: PerfumeDepth.Board).Node.Add(new LargeThing());
        var board = node.Add<PerfumeBoard>();
        // The offset cancels the place's own x: for a place at x = -3 the collider moves by 3, and
        // so lies centred on the board like the others.
        foreach (var place in art.Points("board", "places"))
            board.free.Enqueue(DragZoneObject.AddTo(node, place, new BoxCollider(9, 3.4f) { Offset = new(-place.X, 0) }));
        return board;
    }

    public void AddFlower(int kind)
    {
        AudioLauncher.PlaySound(PerfumeSounds.InstrumentAppear);
        flowers.Add(PerfumeFlower.AddTo(Node, kind, free.Dequeue().Node.Position));
    }

    public Task Show()
    {
        AudioLauncher.PlaySound(PerfumeSounds.InstrumentAppear);
        return Node.MoveTo(PerfumeInstrumentsPositions.BoardShowPosition, Instrument.MoveTime).With(Ease.OutSine).AsTask();
    }

    public async Task Hide()
    {
        await Node.MoveTo(PerfumeInstrumentsPositions.BoardHidePosition, Instrument.MoveTime).With(Ease.InSine);
        Node.Active = false;
    }
}
