/*
 * Generates pseudo-random numbers from sixteen words of state, which the constructor fills from
 * one seed. Each draw changes the state, so equal seeds give equal sequences only if the draws are
 * made in the same order. As a struct it is copied on assignment, and a copy continues on its own
 * from the same point.
 */
using System.Runtime.CompilerServices;

namespace ROzuredura;

public static partial class RandomUtil
{
    public struct Well512Random
    {
        private State _state;
        private uint _index;

        public Well512Random(uint nSeed)
        {
            for (int i = 0; i < 16; i++)
            {
                _state[i] = nSeed;
                // Spreads the seed over the words: 1 gives 1, 15, 43 and so on.
                nSeed = unchecked(nSeed * 2 + 13);
            }
        }

        public uint Next()
        {
            uint a = _state[(int)_index];
            uint c = _state[(int)((_index + 13) & 15)];
            uint b = a ^ c ^ (a << 16) ^ (c << 15);
            c = _state[(int)((_index + 9) & 15)];
            c ^= c >> 11;
            a = _state[(int)_index] = b ^ c;
            // The published generator masks with 0xDA442D24. The game's sequence is this one.
            uint d = a ^ ((a << 5) & 0xDA442D20);
            // Steps down by one, modulo 16: 0, 15, 14. The draw rewrites the old word and the new
            // one, and returns the new one.
            _index = (_index + 15) & 15;
            a = _state[(int)_index];
            return _state[(int)_index] = a ^ b ^ d ^ (a << 2) ^ (b << 18) ^ (c << 28);
        }

        public uint Next(uint maxValue) => maxValue == 0 ? Next() : Next() % maxValue;

        /// <summary>A number from the lower bound up to, but not including, the upper one.</summary>
        public uint Next(int minValue, int maxValue)
        {
            long range = unchecked(maxValue - minValue);
            long next = Next();
            // Equal bounds would divide by zero, so the whole draw is added instead.
            return unchecked((uint)(minValue + (range == 0 ? next : next % range)));
        }

        /// <summary>
        /// Keeps the sixteen words inside the struct, without a heap array.
        /// </summary>
        [InlineArray(16)]
        private struct State
        {
            private uint _first;
        }
    }
}
