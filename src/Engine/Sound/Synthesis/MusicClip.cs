/*
 * Plays a MusicStyle without end by writing one bar at a time and mixing it as it is read. Open
 * gives each caller a Reader with its own arranger, voices, room and position. Read fills the
 * buffer in pieces cut at bar ends; BeginBar turns the next bar into voices, and Finish adds the
 * echo over the whole buffer.
 */
namespace ROzuredura.Engine.Synthesis;

/// <summary>Music that is played while it is heard, so that minutes of it take no memory. It goes on without a seam.</summary>
internal sealed class MusicClip(string name, MusicStyle style) : SoundClip(name, style.Seconds)
{
    public override SoundReader Open() => new Reader(style);

    private sealed class Reader(MusicStyle style) : SoundReader
    {
        private const float Loudness = 0.54f, EchoShare = 0.5f;

        private readonly Arranger _arranger = new(style);
        private readonly List<Note> _notes = [];
        private readonly List<Voice> _voices = [];
        private readonly Room _room = new(style.Echo);
        /// <summary>
        /// Cut to whole frames before doubling, so the count stays even and a bar cannot begin on a
        /// right value.
        /// </summary>
        private readonly int _barLength = (int)(style.BarSeconds * Rate) * 2;
        private int _bar, _left;

        public override int Read(Span<float> stereo)
        {
            stereo.Clear();
            for (int done = 0; done < stereo.Length;)
            {
                if (_left == 0) BeginBar();
                int count = Math.Min(_left, stereo.Length - done);
                Span<float> piece = stereo.Slice(done, count);
                foreach (Voice voice in _voices)
                    if (!voice.IsFree) voice.AddTo(piece);
                done += count;
                _left -= count;
            }
            Finish(stereo);
            return stereo.Length;
        }

        private void BeginBar()
        {
            _notes.Clear();
            _arranger.Write(_bar++, _notes);
            _left = _barLength;
            // Voices still ringing from earlier bars are not free, so their tails carry over the
            // bar line.
            foreach (Note note in _notes) FindVoice().Begin(note, (int)(note.Start * Rate), (uint)_bar);
        }

        private Voice FindVoice()
        {
            foreach (Voice voice in _voices)
                if (voice.IsFree) return voice;
            _voices.Add(new Voice());
            return _voices[^1];
        }

        private void Finish(Span<float> stereo)
        {
            for (int i = 0; i < stereo.Length; i += 2)
            {
                (float left, float right) = _room.Echo(stereo[i], stereo[i + 1]);
                // Soften peaks at 1, for an input of 2: 2 / (1 + 0.25 * 4) = 1. Larger inputs come
                // out lower again.
                stereo[i] = Soften((stereo[i] + left * EchoShare) * Loudness);
                stereo[i + 1] = Soften((stereo[i + 1] + right * EchoShare) * Loudness);
            }
        }

        /// <summary>Leaves quiet values alone and bends loud ones before they could clip.</summary>
        private static float Soften(float value) => value / (1 + 0.25f * value * value);
    }
}
