using Game.MiniGames.Salon.Barber.Tools;

namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Lets the child put in six curlers in any colours. The barber's scene shows the same ones.</summary>
sealed class SetCurlers(BarberController barber, PullPanel panel) : BarberStep(barber, BarberSign.Curlers, lesson: 7)
{
    /// <summary>The greatest distance from its place at which a curler may be let go, in units.</summary>
    const float Reach = 1.8f;

    protected override async Task Work()
    {
        var isLong = Guest.HasLongHair;
        var places = Enumerable.Range(0, Curler.Count).Select(id => AddPlace(id, isLong)).ToArray();
        var curlers = new List<CurlerData>();
        while (curlers.Count < places.Length)
        {
            var pulled = await Pull(panel, [.. places.Where((_, id) => curlers.TrueForAll(curler => curler.ID != id))], reach: Reach);
            Lesson.StopTutorial();
            var curler = new CurlerData(Array.IndexOf(places, pulled.Place), Curler.Colours[pulled.Id]);
            pulled.Node.Active = false;
            Curler.Put(Guest, curler, isLong);
            curlers.Add(curler);
            AudioController.PlaySound("sfx_curlers");
            UI?.FillToNextIngredient(BarberSign.Curlers, (float)curlers.Count / places.Length);
        }
        panel.Hide();
        Pass();
        BarberController.Visit.SeCurlersData(curlers);
        await Barber.FinishOneIteration(BarberIteration.Curled);
    }

    DragZoneObject AddPlace(int id, bool isLong) =>
        DragZoneObject.AddTo(Guest.On(Curler.Place(id, isLong).At, $"Curler place {id}"), default, radius: 0.62f, order: 30);
}
