/*
 * Creates the instruments once under one bench node and hands the same objects to the steps, so
 * that what one step leaves in a vessel is there for the next. The bottle is the exception: it
 * comes only with a choice and is replaced by the next one.
 */
using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume;

/// <summary>Owns the instruments on the bench.</summary>
sealed class PerfumeInstrumentsProvider
{
    readonly Node bench;
    /// <summary>
    /// Null until the first PutBottle; until then Bottle throws.
    /// </summary>
    PerfumeBottle? bottle;

    public PerfumeInstrumentsProvider(Node bench)
    {
        this.bench = bench;
        Board = PerfumeBoard.AddTo(bench);
        Bowl = PerfumeBowl.AddTo(bench);
        Flask = PerfumeFlask.AddTo(bench);
        Glass = PerfumeGlass.AddTo(bench);
        Burner = PerfumeBurner.AddTo(bench);
        Beaker = PerfumeBeaker.AddTo(bench);
        // These four stay inactive until a step shows them.
        foreach (var later in (Instrument[])[Bowl, Flask, Glass, Beaker]) later.Node.Active = false;
    }

    public PerfumeBoard Board { get; }
    public PerfumeBowl Bowl { get; }
    public PerfumeFlask Flask { get; }
    public PerfumeGlass Glass { get; }
    public PerfumeBurner Burner { get; }
    public PerfumeBeaker Beaker { get; }

    /// <summary>The chosen bottle.</summary>
    public PerfumeBottle Bottle => bottle ?? throw new InvalidOperationException("No bottle has been chosen yet.");

    /// <summary>Puts a bottle of a shape on the bench, in place of the last one.</summary>
    public Task PutBottle(int shape)
    {
        // The last bottle goes first, so that two never stand on the bench. Bottle already gives
        // the new one while it is still appearing.
        bottle?.Node.Destroy();
        bottle = PerfumeBottle.AddTo(bench, shape);
        return bottle.Appear();
    }
}
