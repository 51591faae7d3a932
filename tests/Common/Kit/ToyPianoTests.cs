using Tests.Engine;

namespace Tests.Common.Kit;

public class ToyPianoTests
{
    readonly HeadlessHost host = Stage.Start();

    [Theory]
    [InlineData(2, "0 01 012 0123")] // each song to its end
    [InlineData(0.2f, "0 01 01 0123")] // a quick child takes the next one at once: the song begins anew, and ends only after the last
    public void Those_that_are_there_greet_each_new_one_and_stand_again_where_they_were(float pause, string songs)
    {
        var root = host.Scene.Root;
        var piano = root.Add(new ToyPiano { Sound = "toy-piano", Joy = new Jelly(), Animal = root.Add("Fox") });
        var candies = Enumerable.Range(0, 4).Select(i => root.Add($"Candy {i}", new(i, 0))).ToList();
        var (heard, told, highest) = (new List<Voice>(), new List<string>(), 0f);
        host.Stepped += () =>
        {
            foreach (var note in Sound.Voices.Except(heard).ToList())
            {
                heard.Add(note);
                told[^1] += Enumerable.Range(0, 4).First(step => MusicalScale.Pitch(step) == note.Pitch);
            }
            highest = MathF.Max(highest, candies.Max(candy => candy.PointToWorld(default).Y));
        };
        foreach (var candy in candies)
        {
            told.Add("");
            piano.Greet(candy);
            host.Run(pause);
        }
        host.Run(2);
        Assert.Equal(songs, string.Join(' ', told));
        Assert.Equal(piano.Height, highest, 0.02f);
        Assert.All(candies, (candy, i) => Assert.Equal(new(i, 0), candy.PointToWorld(default)));
    }
}
